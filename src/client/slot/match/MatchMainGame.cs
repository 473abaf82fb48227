using static Kavora.Client.SlotStateBase;

namespace Kavora.Client;

/// <summary>
/// The main game of a machine with a jackpot match and with free and super free games on its reels. Each feature is one task, which this
/// class starts by the server's next game, also for a player who comes back.
/// </summary>
public abstract partial class MatchMainGame(Node node) : FeatureMainGame(node)
{
    private const float MusicComesIn = .5f;

    [Scene] public MatchCues cues = null!;
    [Scene] public MatchWinSymbols wins = null!;
    [Scene] public MatchFreeGame freeGame = null!;
    [Scene] public MatchGame matchGame = null!;

    protected override FreeHub Hub => (FreeHub)slotGameManager;

    protected override AudioSourceCtrl Music => !Hub.bInFreeGame ? Cues.Music! : freeGame.IsSuper ? cues.SuperMusic : cues.FreeMusic;

    public override void WaitSpinCB()
    {
        PlayMusic();
        base.WaitSpinCB();
    }

    public override void CollectedMoneyCB()
    {
        base.CollectedMoneyCB();
        PlayMusic();
    }

    /// <summary>One music alone, at its own volume; without a name that of the reels.</summary>
    public void PlayMusic(AudioSourceCtrl? music = null)
    {
        music ??= Music;
        StopMusic(music);
        if (!music.Source.IsPlaying)
        {
            music.Play();
        }

        Hub.Sounds.FadeTo(music, 1, MusicComesIn);
    }

    public void StopMusic(AudioSourceCtrl? but = null)
    {
        foreach (var music in Hub.Sounds.listAudioSourceCtrl_Music.Where(music => music.Source.IsPlaying && !ReferenceEquals(music, but)))
        {
            music.Stop();
        }
    }

    /// <summary>Other reels are spun from now on.</summary>
    public void TurnTo(MatchWinSymbols reels)
    {
        reels.Serve(this);
        TakeReels();
        SetBaseReelCB();
    }

    /// <summary>Ties hub, round and link to the game.</summary>
    protected void Connect(FreeHub hub, RoundData data, MatchNetwork link)
    {
        slotGameManager = link.slotGameManager = hub;
        hub.slotGameData = link.slotGameData = data;
        hub.gameNetworkBase = link;
        slotStateBase = new SlotStateBase(hub.Node);
    }

    protected override void Open()
    {
        bool isCollected = Data.collectGameType == Gs.EnumCollectGameType.CollectNone;
        bool isFree = Rounds.CurrRound > 0 || IsFreeNext && isCollected;
        Reels.SetFaces(Data.bgScreenTable);
        if (Data.nextGameType == Gs.EnumGameType.GameBase && isCollected && !isFree)
        {
            StartFresh();
            return;
        }

        SetRecover();
        Bar.SetBtnState(SpinBtnState.Disable);
        ShowTotal();
        if (isFree)
        {
            FoldExtraRounds();
            freeGame.Recover();
            TakeNextTapes();
        }

        Run(Resume());
    }

    /// <summary>Takes up the feature in which the player was cut off.</summary>
    protected virtual IEnumerator<Wait> Resume() =>
        Data.nextGameType == matchGame.Kind || Data.collectGameType != Gs.EnumCollectGameType.CollectNone ? PlayAndShowWin(matchGame.Recover()) : GoOn();

    protected override void SpinBegins()
    {
        base.SpinBegins();
        bPassWaitFreeStart = false;
        if (!Hub.bInFreeGame)
        {
            return;
        }

        freeGame.Count(Rounds.CurrRound + 1);
        if (Rounds.CurrRound == 0)
        {
            HoldReels(freeGame.AddWilds());
        }
    }

    protected override IEnumerator<Wait> CheckState()
    {
        yield return WinIsShown();
        yield return Wait.For(GoOn());
    }

    protected override IEnumerator<Wait> GoOn()
    {
        if (Data.nextGameType != Gs.EnumGameType.GameBase || Hub.bInFreeGame)
        {
            SetButton(SpinBtnState.Disable);
        }

        return Data.nextGameType == Gs.EnumGameType.GameBase ? GoOnBase()
            : IsFreeNext ? GoOnFree()
            : Data.nextGameType == matchGame.Kind ? PlayAndShowWin(matchGame.Play())
            : Leave(Data.nextGameType);
    }

    /// <summary>Leads to a feature of the machine's own. An unknown one is settled, so that the player can go on.</summary>
    protected override IEnumerator<Wait> Leave(Gs.EnumGameType feature)
    {
        World.Log.Error($"the machine knows no game {feature}; the round is settled", this);
        return GoOnBase();
    }

    /// <summary>Plays a feature that ends with a collect, and shows what that has added.</summary>
    protected IEnumerator<Wait> PlayAndShowWin(IEnumerator<Wait> feature)
    {
        yield return Wait.For(feature);
        Hub.bShowTotalWin = bPassCheckState = false;
        bPassShowWin = true;
        slotStateBase.m_slotState = SlotGameState.ShowWin;
    }

    /// <summary>Plays a feature that wins nothing itself and leads to another one.</summary>
    protected IEnumerator<Wait> PlayAndGoOn(IEnumerator<Wait> feature)
    {
        yield return Wait.For(feature);
        yield return Wait.For(GoOn());
    }

    private new IEnumerator<Wait> GoOnBase()
    {
        if (Hub.bInFreeGame)
        {
            yield return Seconds(1);
            yield return Wait.For(freeGame.Finish());
            ShowTotalWin();
            yield break;
        }

        if (Data.currentGameType != Gs.EnumGameType.GameBase)
        {
            TakeNextTapes();
        }

        slotStateBase.m_slotState = SlotGameState.CollectedMoney;
    }

    private new IEnumerator<Wait> GoOnFree()
    {
        if (!Hub.bInFreeGame)
        {
            yield return Wait.For(freeGame.Start());
            TakeNextTapes();
        }
        else if (Rounds.ExtraRound != 0)
        {
            yield return Wait.For(freeGame.AddRounds());
            FoldExtraRounds();
            freeGame.Count(Rounds.CurrRound);
        }

        PlayMusic();
        GoOnToFreeSpin();
    }
}
