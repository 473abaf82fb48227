namespace Kavora.Client;

/// <summary>
/// The one script environment of the run and the table of its modules. Code calls scripts by evaluating
/// "require('" + GetPath(module) + "')." + member in <see cref="JsEnv"/>.
/// </summary>
public static partial class HotfixManager
{
    private static readonly OrderedDictionary<string, JsFileInfo> JsInfoDic = [];

    public static IScriptEnv? JsEnv { get; set; }

    public static bool IsInit { get; set; }

    /// <summary>None until the catalogs were read; then the versions of the program, of the scripts and of the patch, joined by dots.</summary>
    public static string? VersionInfoText { get; set; }

    public static void Init()
    {
        if (IsInit)
        {
            return;
        }

        JsEnv ??= new ScriptEnv(new JsAddressableLoader());
        JsEnv.Warning += text => App.World.Log.Warning(text);
        JsEnv.Failed += error => App.World.Log.Exception(error);
        JsFunctionDefine.RegisterAction(JsEnv);
        IsInit = true;
    }

    /// <summary>The path of the first module with this file name; ".js" may be left out.</summary>
    public static string? GetPath(string jsFileNameOrClassName)
    {
        string fileName = jsFileNameOrClassName.EndsWith(".js", StringComparison.Ordinal) ? jsFileNameOrClassName : jsFileNameOrClassName + ".js";
        foreach (var (_, info) in JsInfoDic)
        {
            if (info.FileName == fileName)
            {
                return info.FilePath;
            }
        }

        return null;
    }

    public static string? GetCorrectJsFilePath(string jsFileNameOrClassNameOrJsFilePath) =>
        GetPath(jsFileNameOrClassNameOrJsFilePath) is { Length: > 0 } path ? path
            : ContainsJs(jsFileNameOrClassNameOrJsFilePath) ? jsFileNameOrClassNameOrJsFilePath : null;

    public static bool ContainsJs(string filePath) => JsInfoDic.ContainsKey(filePath);

    /// <summary>A module that is there already keeps its place.</summary>
    public static void AddJs(string fileName, string filePath, string jsText)
    {
        if (JsInfoDic.TryGetValue(filePath, out var info))
        {
            info.FileName = fileName;
            info.JsText = jsText;
            return;
        }

        JsInfoDic.Add(filePath, new JsFileInfo(fileName, filePath, jsText));
    }

    /// <summary>Lets go of the component that runs the module; the module itself stays.</summary>
    public static void RemoveJs(string? jsFileNameOrClassNameOrJsFilePath)
    {
        if (Find(jsFileNameOrClassNameOrJsFilePath) is { } info && info.ExeCode.Exists())
        {
            info.ExeCode.Remove();
            info.ExeCode = null;
        }
    }

    public static void ClearJs(string? jsFileNameOrClassNameOrJsFilePath)
    {
        if (Find(jsFileNameOrClassNameOrJsFilePath) is { } info)
        {
            RemoveJs(info.FilePath);
            JsInfoDic.Remove(info.FilePath!);
            info.FileName = info.FilePath = info.JsText = null;
        }
    }

    public static string GetJsText(string filePath)
    {
        if (JsInfoDic.TryGetValue(filePath, out var info))
        {
            return info.JsText ?? "";
        }

        App.World.Log.Error("[cs] 沒有該檔案路徑之Js文件 : " + filePath);
        return "";
    }

    /// <summary>Calls a function of a module with a component. What fails in there is logged and reported, never thrown.</summary>
    public static void ExeJsFunction(string jsFileNameOrClassNameOrJsFilePath, string functionName, JsBehaviour param)
    {
        string? path = GetCorrectJsFilePath(jsFileNameOrClassNameOrJsFilePath);
        if (string.IsNullOrEmpty(path))
        {
            App.World.Log.Error($"找不到指定的js : {jsFileNameOrClassNameOrJsFilePath}");
            return;
        }

        try
        {
            JsEnv!.Eval<Action<JsBehaviour>>($"require('{path}').{functionName}")(param);
        }
        catch (Exception error)
        {
            string text = $"執行js function 錯誤\nfunction name: {functionName}\nscene: {App.World.Scenes.CurrentName}\n"
                + $"object path: {ObjectFinder.GetSceneObjectPath(param.Node)}\njs path: {path}\nexception: {error}";
            App.World.Log.Error(text);
            ActionRecordCenter.SendErrorMessageToServer(ClientErrorModuleEnum.HttpAPIError, ClientErrorSubModEnum.ByteArrayToClassError, "", -1, 0, text);
        }
    }

    private static JsFileInfo? Find(string? name) =>
        !string.IsNullOrEmpty(name) && GetCorrectJsFilePath(name) is { } path ? JsInfoDic.GetValueOrDefault(path) : null;
}
