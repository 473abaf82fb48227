/*
 * Lists the steps of loading a slot game for TraceTool, each with its limit in seconds. Steps 1 to
 * 4 are common, while 5 and 6 exist in two variants, of which a single load should trace one.
 */
using static Kavora.Client.TraceConstant;

namespace Kavora.Client;

/// <summary>The steps into a slot game; built-in games and games of the scripts differ in the last two.</summary>
public static class SlotLoadingTraceConfig
{
    public static TraceConfig LoadGameLoading = Step("load game loading", "", 1, 5);
    public static TraceConfig RotateScreen = Step("rotate screen", "", 2, 3);
    public static TraceConfig EnterGameLoadingScene = Step("enter game loading scene", "", 3, 3);
    public static TraceConfig RequestSlotEntry = Step("request slot entry", "", 4, 5);
    /// <summary>
    /// Both variants report number 5, so the kind and name tell them apart. Their limits differ
    /// too: 27 seconds here against 10 for TS.
    /// </summary>
    public static TraceConfig LoadSlotSceneCs = Step("load slot scene", "built-in", 5, 27);
    public static TraceConfig LoadSlotSceneTs = Step("load slot scene TS", "TS", 5, 10);
    public static TraceConfig FinishSlotLoadingCs = Step("finish slot loading", "built-in", 6, 3);
    public static TraceConfig FinishSlotLoadingTs = Step("finish slot loading Ts", "TS", 6, 20);

    private static TraceConfig Step(string name, string kind, int number, float timeout) =>
        new(APP_BACKGROUND_MODULE_NAME, SLOT_LOADING_SUBMODULE_NAME, name, kind, number, -1, timeout);
}
