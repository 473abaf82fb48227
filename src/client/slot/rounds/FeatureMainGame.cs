using static Kavora.Client.SlotStateBase;

namespace Kavora.Client;

/// <summary>
/// The main game of a machine with features. It has parts that follow its rounds, leads to the feature that the server names next, and
/// takes an interrupted round up again.
/// </summary>
public abstract partial class FeatureMainGame(Node node) : SlotMainGame(node)
{
    private const float SpinsItselfAfter = 1;

    public bool bPassWaitFreeStart;

    private readonly List<IMachinePart> _parts = [];

    protected override FadingSounds OwnSounds => Hub.Sounds;

    protected override IReelRow Reels => Hub.MainReels;

    protected virtual GameHub Hub => (GameHub)slotGameManager;

    protected Gs.CommonFreeGameInfo Rounds => Hub.Rounds;

    public override void ShowWinCB()
    {
        if (!Hub.bShowTotalWin)
        {
            base.ShowWinCB();
            return;
        }

        if (Data.decTotalWinNum > 0)
        {
            ShowWin(Data.decTotalWinNum, false);
        }

        bPassCheckState = true;
    }

    /// <summary>The machine on whose screen a node lies.</summary>
    public static FeatureMainGame Of(Node node) =>
        node.Up<FeatureMainGame>() ?? throw new InvalidOperationException($"{node.Path} lies on no machine's screen; build it below the main game's node");

    /// <summary>Gives a feature the special states.</summary>
    public void HandOver(ISpecialGameInterface feature, Phase from = Phase.Intro)
    {
        SetButton(SpinBtnState.Disable);
        slotStateBase.SetSpecialCB(feature);
        slotStateBase.m_slotState = from switch
        {
            Phase.Intro => SlotGameState.WaitShowSpecialStart,
            Phase.Play => SlotGameState.WaitSpecialStart,
            _ => SlotGameState.WaitSpecialFinish,
        };
    }

    /// <summary>A feature is over; the bar's buttons are the main game's again.</summary>
    public void TakeBack(Exit exit)
    {
        SetBarBtnCB();
        Hub.bShowTotalWin = exit == Exit.ShowTotal;
        bPassShowWin = exit != Exit.ShowResult;
        bPassCheckState = exit == Exit.CheckState;
        slotStateBase.m_slotState = exit switch
        {
            Exit.ShowResult => SlotGameState.ShowResult,
            Exit.CheckState => SlotGameState.CheckState,
            _ => SlotGameState.ShowWin,
        };
    }

    public void ShowTotalWin() => TakeBack(Exit.ShowTotal);

    public override bool PassWaitFreeStartCB() => bPassWaitFreeStart;

    /// <summary>The next free spin starts by itself, unless the player is faster.</summary>
    public override void WaitFreeStartCB()
    {
        SetButton(SpinBtnState.OnlySpin);
        After(SpinsItselfAfter, () =>
        {
            if (slotStateBase.m_slotState == SlotGameState.WaitFreePlaying && Bar.m_SpinBtnType is not (SpinBtnState.Stop or SpinBtnState.Disable))
            {
                BtnCB_Spin();
            }
        });
    }

    public override void CollectedMoneyCB()
    {
        base.CollectedMoneyCB();
        _parts.ForEach(part => part.RoundEnds());
    }

    /// <summary>The part follows the machine's rounds from now on.</summary>
    public T Add<T>(T part)
        where T : IMachinePart
    {
        _parts.Add(part);
        return part;
    }

    /// <summary>Shows what has won a feature, and begins it. One that the machine does not know is settled, so that the player can go on.</summary>
    protected virtual IEnumerator<Wait> Leave(Gs.EnumGameType feature)
    {
        World.Log.Error($"the machine knows no game {feature}; the round is settled", this);
        return EndRound();
    }

    protected override void FollowBet() => _parts.ForEach(part => part.FollowBet(Hub.RoundBet, isFirst: false));

    protected override void SpinBegins() => _parts.ForEach(part => part.SpinBegins());

    /// <summary>The reply to a spin of any game has been taken in.</summary>
    protected virtual void ReplyCame(Gs.APISpinResponse reply) => _parts.ForEach(part => part.ReplyCame());

    protected override IEnumerator<Wait> BeforeWins()
    {
        foreach (var part in _parts)
        {
            if (part.BeforeWins() is { } steps)
            {
                yield return Wait.For(steps);
            }
        }
    }

    protected override IEnumerator<Wait> CheckState()
    {
        yield return WinIsShown();
        yield return Wait.For(Data.nextGameType == Gs.EnumGameType.GameBase ? EndRound() : Leave(Data.nextGameType));
    }

    protected void GoOnToFreeSpin()
    {
        slotStateBase.m_slotState = SlotGameState.WaitFreeStart;
        bPassWaitFreeStart = true;
    }

    /// <summary>Free games that were won on the way count from now on.</summary>
    protected void FoldExtraRounds()
    {
        Rounds.MaxRound += Rounds.ExtraRound;
        Rounds.ExtraRound = 0;
    }

    /// <summary>The reels run on other tapes from now on.</summary>
    protected virtual void TakeNextTapes()
    {
        if (Data.nextReelTapeTable is { Tapes.Count: > 0 } tapes)
        {
            Reels.SetTapes(tapes);
        }
    }

    /// <summary>A feature was won: nothing can be pressed, and the wins make room.</summary>
    protected void ClearWins()
    {
        SetButton(SpinBtnState.Disable);
        Hub.winSymbolSystemBase.WinSymbolInit();
    }

    /// <summary>The same after the player has seen them.</summary>
    protected IEnumerator<Wait> EndWins()
    {
        SetButton(SpinBtnState.Disable);
        if (Data.winAllFacePos is not null)
        {
            yield return Seconds(1);
        }

        Hub.winSymbolSystemBase.WinSymbolInit();
    }

    protected Wait MusicFades()
    {
        Hub.Sounds.FadeOut(Music!);
        return Wait.Until(() => Hub.Sounds.efMusicFade.bFinish);
    }

    private IEnumerator<Wait> EndRound()
    {
        if (Data.currentGameType != Gs.EnumGameType.GameBase)
        {
            TakeNextTapes();
        }

        slotStateBase.m_slotState = SlotGameState.CollectedMoney;
        yield break;
    }
}
