using System.Numerics;
using static Kavora.Client.SlotStateBase;
using Booster = Pb.GsProtocol.PelloranExtraInfo.Types.EnumMapItemType;

namespace Kavora.Games.G001;

/// <summary>Start and end of the super free game. Its reels grow with the boosters of the map, so they are built for each feature anew.</summary>
public sealed partial class G001_SuperFreeGameMgr(Node node) : Component(node), ISpecialGameInterface
{
    private static readonly Vector2 OutOfSight = new(3000, -3000);

    public G001_GameManager g001GameMgr = null!;

    /// <summary>The reels of the running feature.</summary>
    public G001_SuperFreeGame? superFreeGame;

    [Scene] public Node goScenery = null!;
    [Scene] public Image imgSuperFreeBG = null!;

    public Template<G001_SuperFreeGame> goSuperFreePrefab3x5 = null!;
    public Template<G001_SuperFreeGame> goSuperFreePrefab3x6 = null!;
    public Template<G001_SuperFreeGame> goSuperFreePrefab4x5 = null!;
    public Template<G001_SuperFreeGame> goSuperFreePrefab4x6 = null!;

    public static G001_SuperFreeGameMgr Instance => Only<G001_SuperFreeGameMgr>.Instance;

    private static SlotStateBase State => G001_SlotMainGame.Instance.slotStateBase;

    private Gs.PelloranExtraInfo Extra => g001GameMgr.gameData.extraInfo;

    private G001_SuperFreeGame Game => superFreeGame!;

    public void SetSpecialCB()
    {
        g001GameMgr = G001_GameManager.Instance;
        State.SetSpecialCB(this);
    }

    public bool PassWaitShowSpecialStartCB() => true;

    public void WaitShowSpecialStartCB() => SuperFreeShow();

    public bool PassWaitSpecialStartCB() => g001GameMgr.panelManager.SuperFreeStart.TakePress();

    public void WaitSpecialStartCB() => Run(Begin());

    public bool PassWaitSpecialPlayingCB() => Game.superFreeState != G001_SuperFreeGame.SuperFreeState.None;

    public void WaitSpecialPlayingCB()
    {
    }

    public bool PassWaitSpecialFinishCB() => Game.bSuperFreeFinish;

    public void WaitSpecialFinishCB()
    {
        g001GameMgr.soundSys.Stop(G001_SoundSystem.Music.BGM_Pelloran_FreeGames);
        g001GameMgr.panelManager.ShowSuperFreeCollect(g001GameMgr.gameData.decTotalWinNum);
        if (!g001GameMgr.barBottomGame.m_bIsAutoSpin)
        {
            g001GameMgr.barBottomGame.SetBtnState(SpinBtnState.Disable);
        }
    }

    public bool PassWaitSpecialCollectClickedCB() => g001GameMgr.panelManager.SuperFreeCollect.TakePress();

    public void WaitSpecialCollectClickedCB() => Run(End());

    public void SuperFreeShow()
    {
        CheckUsePrefabNum();
        Game.Node.Position = OutOfSight;
        SetReelTape();
        Game.SetReelCB();
        Game.SetBottomBarBtnCB();
        g001GameMgr.panelManager.ShowSuperFreeStart();
        Game.bNeedShowAddPig = Has(Booster.ItemAdd100PigOnReels);
    }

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
        Game.ShowPigs(g001GameMgr);
    }

    public void SetReelTape() => Game.reelMgr.SetTapes(g001GameMgr.gameData.nextReelTapeTable);

    public void SuperFreeRecover()
    {
        CheckUsePrefabNum();
        SetReelTape();
        Game.bNeedShowAddPig = Extra.FgCommonInfo.CurrRound == 0 && Has(Booster.ItemAdd100PigOnReels);
        State.m_slotState = SlotGameState.WaitSpecialFinish;
        Game.SuperFreeRecover();
    }

    public void SuperFreeCollectRecover()
    {
        CheckUsePrefabNum();
        Game.SuperFreeCollectRecover();
        g001GameMgr.barBottomGame.SetBtnState(SpinBtnState.Disable);
        State.m_slotState = SlotGameState.WaitSpecialFinish;
    }

    protected override void OnCreated()
    {
        Only<G001_SuperFreeGameMgr>.Enter(this);
        goScenery.Active = false;
    }

    protected override void OnFirstFrame() => g001GameMgr = G001_GameManager.Instance;

    private bool Has(Booster booster) => (Extra.MapInfo.MapItem & (int)booster) != 0;

    /// <summary>A pig runs across; behind it the grown reels come.</summary>
    private IEnumerator<Wait> Begin()
    {
        yield return g001GameMgr.panelManager.SuperFreeStart.Close();
        g001GameMgr.pigTrans.ShowPigTrans();
        yield return Wait.Until(() => g001GameMgr.pigTrans.bCanChang);
        Game.reelMgr.FillFromTapes();
        Game.ShowRounds();
        goScenery.Active = true;
        Game.Node.Position = Vector2.Zero;
        Game.superFreeState = G001_SuperFreeGame.SuperFreeState.WaitStart;
        g001GameMgr.bInSuperFreeGame = true;
    }

    private IEnumerator<Wait> End()
    {
        yield return Wait.For(g001GameMgr.panelManager.SuperFreeCollect.Collect());
        g001GameMgr.pigTrans.ShowPigTrans();
        yield return Wait.Until(() => g001GameMgr.pigTrans.bCanChang);
        goScenery.Active = false;
        Game.Node.Destroy();
        superFreeGame = null;
        g001GameMgr.barBottomGame.SetFreePanelClose();
        G001_SlotMainGame.Instance.SetBarBtnCB();
        yield return Wait.For(g001GameMgr.mapManager.FeatureOverMoveMap());
        G001_SlotMainGame.Instance.ShowTotalWin();
        g001GameMgr.bInSuperFreeGame = false;
        g001GameMgr.soundSys.Keep(G001_SoundSystem.Music.BGM_Pelloran_Main);
    }
}
