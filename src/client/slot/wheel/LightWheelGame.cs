namespace Kavora.Client;

/// <summary>One turn of the wheel or the super wheel. It pays a jackpot itself, and leaves free games to the main game.</summary>
public abstract class LightWheelGame : SlotFeature
{
    protected const float SpinsItselfAfter = 3;

    private readonly AskingBoard _start;
    private readonly AskingBoard _jackpot;
    private readonly WheelPair _pair;
    private readonly SceneCover _cover;
    private TurningWheel _wheel = null!;

    /// <param name="figure">The machine's picture on the boards.</param>
    protected LightWheelGame(Node node, FeatureMainGame game, WheelPair pair, FeatureBoards boards, SceneCover cover, string figure)
        : base(node)
    {
        (_pair, _cover) = (pair, cover);
        _start = boards.Add("wheel", BoardStyle.Start(figure, "slot_wheel", "slot_wheel_spin_won"));
        _jackpot = boards.Add("jackpot", BoardStyle.Jackpot(figure));
    }

    protected abstract AudioSourceCtrl WheelMusic { get; }

    protected abstract AudioSourceCtrl IntroSound { get; }

    protected abstract AudioSourceCtrl TurnSound { get; }

    protected abstract AudioSourceCtrl WinSound { get; }

    protected abstract AudioSourceCtrl JackpotSound { get; }

    /// <summary>How long the sector that was hit shines before anything else happens.</summary>
    protected abstract float ResultStays { get; }

    protected override Exit Exit => EndsWithTotal ? Exit.ShowTotal : Exit.CheckState;

    protected override WheelHub Hub => (WheelHub)Game.slotGameManager;

    private bool EndsWithTotal => Data.nextGameType == Gs.EnumGameType.GameBase;

    private Gs.Wheel Prizes => Data.wheelGameList![0];

    private bool bIsSuper => Data.nextGameType == Gs.EnumGameType.GameSuper || Data.currentGameType == Gs.EnumGameType.GameSuper;

    /// <summary>The reels have their place again.</summary>
    public void Close()
    {
        _pair.Stage.Active = false;
        Hub.ShowReels(true);
    }

    protected override IEnumerator<Wait> Intro()
    {
        _start.Board.Title.Text = Wording.Of(bIsSuper ? "slot_super_wheel" : "slot_wheel");
        IntroSound.Play();
        yield return Wait.For(_start.Ask(1));
        IntroSound.Stop();
        LeadIn();
        yield return Wait.For(_cover.Play(ShowWheel));
    }

    protected override void Restore() => ShowWheel();

    protected override IEnumerator<Wait> Play()
    {
        Hub.Sounds.Keep(WheelMusic);
        if (Data.currentGameType == Gs.EnumGameType.GameBase)
        {
            yield return Wait.For(Turn());
        }
        else
        {
            _wheel.RestOn(Prizes.HitGridIndex, isLit: true);
        }
    }

    protected override IEnumerator<Wait> Collect()
    {
        if (Data.collectGameType != Gs.EnumCollectGameType.CollectNone)
        {
            yield return Wait.For(CollectJackpot());
        }

        WheelMusic.Stop();
        if (EndsWithTotal)
        {
            yield return Wait.For(_cover.Play(ShowBaseGame));
        }
    }

    /// <summary>The start was pressed; the passage to the wheel begins.</summary>
    protected virtual void LeadIn()
    {
    }

    /// <summary>Between the press on the wheel and its turn.</summary>
    protected abstract IEnumerator<Wait> WindUp();

    protected virtual void ShowWheel()
    {
        Hub.winSymbolSystemBase.WinSymbolInit();
        Hub.ShowReels(false);
        Hub.SetBg(isFree: true);
        _wheel = _pair.Show(Prizes, bIsSuper);
    }

    protected virtual void ShowBaseGame()
    {
        Close();
        Hub.SetBg(isFree: false);
    }

    private IEnumerator<Wait> Turn()
    {
        yield return Wait.For(_wheel.AskForSpin(SpinsItselfAfter));
        Link.SendStep();
        yield return Wait.For(WindUp());
        yield return Wait.For(_wheel.Turn(Link, () => Prizes.HitGridIndex, TurnSound));
        WinSound.Play();
        _pair.Cheers = true;
        yield return Seconds(ResultStays);
    }

    private IEnumerator<Wait> CollectJackpot()
    {
        const float BehindJackpot = .3f;
        Hub.Sounds.FadeTo(WheelMusic, BehindJackpot);
        JackpotSound.Play();
        yield return Wait.For(_jackpot.Dress(Prizes.HitPrize().Jp.JP).Collect(Data.decCollectGameWin));
        JackpotSound.Stop();
        if (!EndsWithTotal)
        {
            Bar.SetWinImmediately(Data.decTotalWinNum);
        }
    }
}
