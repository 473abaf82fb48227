using Music = Kavora.Games.G042.G042_SoundSystem.Music;
using Sound = Kavora.Games.G042.G042_SoundSystem.Sound;

namespace Kavora.Games.G042;

/// <summary>The free games of a building, on reels of their own that its boosters shape.</summary>
public sealed class G042_SuperFreeGame(Node node, G042_GameManager hub, SlotStage stage, Node hive) : BeeSpins(node, hub)
{
    private const uint BoostedGames = 15;
    private const int HiddenRows = 4;
    private const int FirstFiller = 9;
    private const int AfterFiller = 18;

    private Node? _set;
    private WildBees? _bees;

    /// <summary>The reels as long as they stand.</summary>
    public Text_ReelMgr reelMgr { get; private set; } = hub.reelMgr;

    protected override Gs.EnumGameType Kind => Gs.EnumGameType.GameSuperfree;

    protected override WildBees Bees => _bees!;

    protected override Text_ReelMgr Reels => reelMgr;

    protected override Music Tune => Music.G042_BGM_SuperFreeGames;

    private G042_MapManager Map => g042gm.mapManager;

    /// <summary>With that booster the games are fifteen before the first of them, whatever the server has said.</summary>
    public bool CheckHasFiveExtra()
    {
        bool hasMore = g042gm.gameData.Has(Booster.AddFreeSpin);
        if (hasMore && g042gm.Rounds.CurrRound == 0)
        {
            g042gm.Rounds.MaxRound = BoostedGames;
        }

        return hasMore;
    }

    protected override IEnumerator<Wait> Intro()
    {
        yield return Wait.For(Map.ShowMapPoint());
        Panels.ShowSuperFreeStart();
        Sounds.Play(Sound.G042_LSE_SuperFreeGames_Intro);
        yield return Panels.SuperFreeStart.Answer();
        yield return Panels.SuperFreeStart.Close();
        yield return Wait.For(Panels.ShowFreeTrans());
        Map.SetShown(false);
        PutUp();
        yield return .7f;
    }

    protected override IEnumerator<Wait> Collect()
    {
        Panels.ShowSuperFreeCollect(Data.decTotalWinNum);
        Sounds.Play(Sound.G042_LSE_SuperFreeGames_Result);
        yield return Wait.For(Collect(Panels.SuperFreeCollect));
        _set!.Destroy();
        stage.View.Node.Active = true;
        g042gm.winSymbolSystemBase = g042gm.winSymbolAniSystem;
        Map.SetShown(true);
        yield return 1;
        yield return Wait.For(Map.ShowCurrBuildingComplete());
    }

    protected override void PutUp()
    {
        g042gm.bInSuperFreeGame = true;
        CheckHasFiveExtra();
        SetCurrentReelMgr(g042gm.gameData);
        base.PutUp();
        Bar.NameCount("slot_super_free_games");
        Bar.SetAverageBet(g042gm.gameData.extraInfo.MapGameAvgbet is { Length: > 0 } average ? ServerNumber.Decimal(average) : 0);
    }

    private void SetCurrentReelMgr(G042_GameData data)
    {
        int rows = data.Has(Booster.AddRow) ? 4 : 3;
        stage.View.Node.Active = false;
        _set = Node.Dormant(Node, "reel-set").Fill();
        var view = ReelKit.Reels(_set, stage.Theme, data.Has(Booster.AddReel) ? 6 : 5, rows, rows + HiddenRows);
        reelMgr = ReelBuilder.TextReels(view);
        g042gm.winSymbolSystemBase = new SlotWinSymbols(_set, view, g042gm, G042_WinSymbolSystem.fChangeWinTime);
        _bees = new WildBees(_set, view, g042gm, hive) { Symbol = data.Has(Booster.WildMulX2) ? G042_GameData.DoubleWild : G042_GameData.Wild };
        _set.Attach();
        foreach (var reel in reelMgr.m_vecReel)
        {
            reel.actExtra = g042gm.mainGame.ReelFaceExtraInfoCheck;
            reel.SetReelFaceInit([.. reel.Faces.Select(_ => new Gs.ReelSymbol { Id = World.Random.Range(FirstFiller, AfterFiller) })]);
        }
    }
}
