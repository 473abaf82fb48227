/*
 * Defines three numbered steps for TraceTool, which counts one as slow only beyond its limit:
 * WaitCollect is still in time at 15000 ms and slow at 15001.
 */
using static Kavora.Client.TraceConstant;

namespace Kavora.Client;

/// <summary>The steps of the lobby's first guide.</summary>
public static class LobbyBeginnerGuideTraceConfig
{
    public static TraceConfig WaitCurtainFinish = Step("Wait Curtain Finished", 1, 5);
    public static TraceConfig WaitCollect = Step("Wait Collect", 2, 15);
    public static TraceConfig WaitEnter = Step("Wait Enter", 3, 12);

    /// <summary>
    /// TraceConfig discards the -1, as the report puts the summed seconds there.
    /// </summary>
    private static TraceConfig Step(string name, int number, float timeout) =>
        new(APP_BACKGROUND_MODULE_NAME, LOBBY_BEGINNER_GUIDE_SUBMODULE_NAME, name, "", number, -1, timeout);
}
