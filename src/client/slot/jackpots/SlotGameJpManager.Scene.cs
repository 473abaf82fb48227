namespace Kavora.Client;

public partial class SlotGameJpManager
{
    /// <summary>The four jackpots over the reels; the displays go from the lowest to the highest.</summary>
    public static SlotGameJpManager Build(Node screen)
    {
        var manager = new SlotGameJpManager(new Node(screen, "jackpot-manager"));
        var amounts = JackpotKit.Jackpots(screen);
        foreach (var level in new[] { JackpotLevel.Mini, JackpotLevel.Minor, JackpotLevel.Major, JackpotLevel.Grand })
        {
            manager.list_JpNumAni.Add(new NumberAnimation_GameJp_UGUI(amounts[(int)level].Node));
        }

        return manager;
    }
}
