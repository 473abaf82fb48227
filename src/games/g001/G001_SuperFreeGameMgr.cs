using Booster = Pb.GsProtocol.PelloranExtraInfo.Types.EnumMapItemType;

namespace Kavora.Games.G001;

/// <summary>Start and end of the super free game. Its reels grow with the boosters of the map, so they are built for each feature anew.</summary>
public sealed partial class G001_SuperFreeGameMgr : SlotFeature
{
    public G001_GameManager g001GameMgr;

    /// <summary>The reels of the running feature.</summary>
    public G001_SuperFreeGame? superFreeGame;

    public Template<G001_SuperFreeGame> goSuperFreePrefab3x5 = null!;
    public Template<G001_SuperFreeGame> goSuperFreePrefab3x6 = null!;
    public Template<G001_SuperFreeGame> goSuperFreePrefab4x5 = null!;
    public Template<G001_SuperFreeGame> goSuperFreePrefab4x6 = null!;

    private readonly Node _mainReels;
    private readonly Node _signs;

    public override bool IsAtAverage => true;

    protected override G001_GameManager Hub => g001GameMgr;

    private SceneCover Passage => Hub.Stage.PassageTo(SlotStage.SuperFreeGames);

    private Gs.PelloranExtraInfo Extra => Hub.gameData.extraInfo;

    /// <summary>Builds the reels that the boosters ask for. They share the main reels' list of pictures.</summary>
    public void CheckUsePrefabNum()
    {
        var template = (Has(Booster.ItemAdd1Row), Has(Booster.ItemAdd1Reel)) switch
        {
            (false, false) => goSuperFreePrefab3x5,
            (false, true) => goSuperFreePrefab3x6,
            (true, false) => goSuperFreePrefab4x5,
            _ => goSuperFreePrefab4x6,
        };
        superFreeGame = template.Copy(Node);
    }

    protected override IEnumerator<Wait> Intro()
    {
        Data.CountAnew(Hub.FreeCount);
        yield return Wait.For(Hub.panelManager.ShowSuperFreeStart());
        yield return Wait.For(Passage.Play(() =>
        {
            Restore();
            Game.PlayMusic();
        }));
    }

    protected override void Restore()
    {
        CheckUsePrefabNum();
        superFreeGame!.PutUp();
        superFreeGame.bNeedShowAddPig = Hub.FreeCount.CurrRound == 0 && Has(Booster.ItemAdd100PigOnReels);
        (_mainReels.Visible, Hub.bInSuperFreeGame) = (false, true);
        Hub.Stage.GoTo(SlotStage.SuperFreeGames);
    }

    protected override IEnumerator<Wait> Play() => superFreeGame!.Spins();

    /// <summary>The pig moves on the map only when the games are over.</summary>
    protected override IEnumerator<Wait> Collect()
    {
        decimal won = Data.decTotalWinNum;
        Hub.soundSys.Stop(G001_SoundSystem.Music.BGM_Pelloran_FreeGames);
        yield return Wait.For(Hub.panelManager.ShowSuperFreeCollect(won));
        yield return Wait.For(Passage.Play(() =>
        {
            Hub.Stage.GoHome();
            (_mainReels.Visible, Hub.bInSuperFreeGame) = (true, false);
            superFreeGame!.Node.Destroy();
            superFreeGame = null;
            _signs.DestroyChildren();
            Bar.SetFreePanelClose();
        }));
        yield return Wait.For(Hub.mapManager.FeatureOverMoveMap(won));
    }

    /// <summary>The total is counted to the tune of the base game.</summary>
    protected override void HandBack()
    {
        base.HandBack();
        Game.PlayMusic();
    }

    private bool Has(Booster booster) => (Extra.MapInfo.MapItem & (int)booster) != 0;
}
