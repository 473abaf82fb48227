namespace Kavora.Client;

/// <summary>One module of the script table.</summary>
public sealed class JsFileInfo(string fileName, string filePath, string jsText)
{
    public string? FileName = fileName;
    public string? FilePath = filePath;
    public string? JsText = jsText;
    public Component? ExeCode;
}
