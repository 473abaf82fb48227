using Sound = Kavora.Games.G031.G031_SoundSystem.Sound;

namespace Kavora.Games.G031;

/// <summary>The boards of the respin, the change between its view and that of the reels, and the lightning over both.</summary>
public sealed class G031_PanelManager : Component
{
    private const float WIN_ROLLING_TIME = 3.25f;
    private const float PassageTime = 2.6f;
    private const float PassageCovers = 1.6f;

    private readonly G031_GameManager g031gm;
    private readonly AskingBoard _jackpot;
    private readonly SceneCover _passage;
    private readonly OneShot _flash;
    private readonly Node goBGWheelGroup;
    private readonly Node goVTXWheelGroup;
    private readonly Image spRenderBG;
    private readonly Picture[] listBG;

    public G031_PanelManager(Node node, SlotStage stage, G031_GameManager hub, Node grids)
        : base(node)
    {
        var (theme, sounds) = (stage.Theme, hub.soundSystem);
        (g031gm, goBGWheelGroup, goVTXWheelGroup, spRenderBG) = (hub, stage.View.Node, grids, stage.Sky);
        listBG = [spRenderBG.Picture, World.Art[theme.Own("sky-respin")]];
        Bolt = new LightningBolt(node, theme);
        var boards = new FeatureBoards(node, theme, hub);
        Start = boards.Add("respin", BoardStyle.Start("storm-god-figure", "g031_respin", "g031_respin_start") with
        {
            Picture = "surgecoin",
            Sound = sounds.Entry(Sound.G031_G005_LSE_FreeGamesIntro),
            LockedFor = 3,
        });
        Collect = boards.Add("respin-total", BoardStyle.Win("storm-god-figure", "g031_respin_win") with
        {
            Sound = sounds.Entry(Sound.G031_G009_LSE_FreeGamesResult),
            LockedFor = 2,
            RollTime = WIN_ROLLING_TIME,
        });
        _jackpot = boards.Add("jackpot", BoardStyle.Jackpot("stone-lion-figure") with
        {
            Sound = sounds.Entry(Sound.G031_G009_LSE_FreeGamesIntro),
            LockedFor = 2.2f,
            VoiceAfter = 1.2f,
            RollTime = WIN_ROLLING_TIME,
        });
        _passage = new SceneCover(
            PassageKit.Passage(node, theme, "sky-respin", "storm-god-figure", PassageTime),
            sounds.Entry(Sound.G031_LSE_Surgecoin_Cutscene),
            PassageCovers);
        _flash = OneShotKit.Lightning(node);
    }

    public AskingBoard Start { get; }

    public AskingBoard Collect { get; }

    public LightningBolt Bolt { get; }

    /// <summary>The press puts the jackpot on the bar.</summary>
    public IEnumerator<Wait> ShowJackPotCollect(Tier tier, decimal decWin)
    {
        _jackpot.Dress(tier.Name).ShowWin(decWin);
        yield return _jackpot.Answer();
        g031gm.AddToBar(decWin, 1);
        yield return _jackpot.Close();
        yield return GameWait.Seconds(.5f);
    }

    public IEnumerator<Wait> ShowVoltarisTrans(Action change)
    {
        _flash.Play();
        return _passage.Play(change);
    }

    public void ChangeView(bool isRespin)
    {
        spRenderBG.Picture = listBG[isRespin ? 1 : 0];
        goBGWheelGroup.Active = !isRespin;
        goVTXWheelGroup.Active = isRespin;
    }

    protected override void OnCreated() => goVTXWheelGroup.Active = false;
}
