namespace Kavora.Client;

/// <summary>One turn of the wheel or the super wheel. It pays a jackpot itself, and leaves free games to the main game.</summary>
public abstract class LightWheelGame : SlotFeature
{
    /// <summary>How many lamps there are. The last of them wins the super wheel.</summary>
    public const int AllLamps = 10;

    protected const float SpinsItselfAfter = 3;

    private readonly AskingBoard _jackpot;
    private readonly SceneCover _cover;
    private readonly Label _title;
    private readonly Label _notice;
    private readonly string _superNotice;

    /// <param name="superNotice">Key of what the sign says of the super wheel.</param>
    /// <param name="start">The board before the wheel; it gets its title here.</param>
    /// <param name="jackpot">The board of a jackpot that it hits.</param>
    protected LightWheelGame(Node node, SlotStage stage, FeatureBoards boards, string superNotice, BoardStyle start, BoardStyle jackpot)
        : base(node)
    {
        (Stage, _superNotice, _cover) = (stage, superNotice, stage.PassageTo(SlotStage.Wheel));
        Wheel = new TurningWheel(stage);
        Wheel.AddButton();
        var sign = stage.HouseOf(SlotStage.Wheel).Sign();
        _title = sign.TextInside("", new TextLook(34, Face.Gold, 6), 20, .29f);
        _notice = sign.TextInside("", new TextLook(20, Edge: 4), 34, .64f);
        _notice.Wraps = true;
        StartBoard = boards.Add("wheel", start with { Symbol = "kit/wheel" });
        _jackpot = boards.Add("jackpot", jackpot with { Caption = "slot_on_wheel" });
    }

    public SlotStage Stage { get; }

    public override bool IsAtAverage => bIsSuper;

    /// <summary>The board before the wheel.</summary>
    protected AskingBoard StartBoard { get; }

    protected TurningWheel Wheel { get; }

    /// <summary>The figures beside the wheel have something to cheer at.</summary>
    protected bool Cheers
    {
        get => Stage.View.Lights.Fast;
        private set => Stage.View.Lights.Fast = value;
    }

    protected abstract AudioSourceCtrl WheelMusic { get; }

    protected abstract AudioSourceCtrl TurnSound { get; }

    protected abstract AudioSourceCtrl WinSound { get; }

    /// <summary>How long the sector that was hit shines before anything else happens.</summary>
    protected abstract float ResultStays { get; }

    /// <summary>The wheel has won a jackpot, which waits to be collected. The kind alone may be left from an earlier one.</summary>
    protected virtual bool HasJackpot => Data.collectGameType != Gs.EnumCollectGameType.CollectNone && JackpotWin > 0;

    /// <summary>What the jackpot's board shows.</summary>
    protected virtual decimal JackpotWin => Data.decCollectGameWin;

    protected override Exit Exit => EndsWithTotal ? Exit.ShowTotal : Exit.CheckState;

    protected bool EndsWithTotal => Data.nextGameType == Gs.EnumGameType.GameBase;

    /// <summary>The wheel as the reply tells it. One that leaves it out lets it rest on its first sector, and the round goes on.</summary>
    protected Gs.Wheel Prizes => Data.wheelGameList?.FirstOrDefault() ?? new();

    /// <summary>The super wheel is played. Whoever comes back may be told of the base game alone; then the lamps tell which wheel has turned.</summary>
    protected bool bIsSuper => (Data.nextGameType, Data.currentGameType) switch
    {
        (Gs.EnumGameType.GameSuper, _) => true,
        (Gs.EnumGameType.GameWheel, _) => false,
        (_, Gs.EnumGameType.GameSuper) => true,
        (_, Gs.EnumGameType.GameWheel) => false,
        _ => Data.Lights.EndNowNum is 0 or AllLamps,
    };

    protected override IEnumerator<Wait> Intro()
    {
        StartBoard.Style = StartBoard.Style with { Title = bIsSuper ? "slot_super_wheel" : "slot_wheel", Dress = bIsSuper ? BoardDress.Super : BoardDress.Feature };
        yield return Wait.For(StartBoard.Ask());
        yield return Wait.For(LeadIn());
        yield return Wait.For(_cover.Play(ShowWheel));
    }

    protected override void Restore()
    {
        ShowWheel();
        if (Data.nextGameType is not (Gs.EnumGameType.GameWheel or Gs.EnumGameType.GameSuper))
        {
            Wheel.RestOn(Prizes.HitGridIndex, isLit: true);
        }
    }

    protected override IEnumerator<Wait> Play()
    {
        Hub.Sounds.KeepPlaying(WheelMusic);
        yield return Wait.For(Wheel.AskForSpin(SpinsItselfAfter));
        yield return Wait.For(WindUp());
        yield return Wait.For(Wheel.Turn(Link, () => Prizes.HitGridIndex, TurnSound));
        WinSound.Play();
        Cheers = true;
        yield return ResultStays;
    }

    protected override IEnumerator<Wait> Collect()
    {
        if (HasJackpot)
        {
            yield return Wait.For(CollectJackpot());
        }

        if (EndsWithTotal)
        {
            yield return Wait.For(_cover.Play(ShowBaseGame));
        }
    }

    /// <summary>What happens between the start board and the passage to the wheel. Either this or <see cref="WindUp"/> asks the server.</summary>
    protected abstract IEnumerator<Wait> LeadIn();

    /// <summary>What happens between the press on the wheel and its turn.</summary>
    protected abstract IEnumerator<Wait> WindUp();

    protected virtual void ShowWheel()
    {
        Hub.winSymbolSystemBase.WinSymbolInit();
        Stage.GoTo(SlotStage.Wheel);
        Cheers = false;
        _title.Says(bIsSuper ? "slot_super_wheel" : "slot_wheel");
        _notice.Says(bIsSuper ? _superNotice : "slot_wheel_wins");
        Wheel.Write(Enumerable.Range(0, Wheel.Sectors).Select(SectorAt));
        Wheel.RestOn(0);
    }

    protected virtual void ShowBaseGame()
    {
        Cheers = false;
        Stage.GoHome();
    }

    /// <summary>What stands on a sector. That is the machine's own; a reply only tells which one was hit.</summary>
    private WheelSector SectorAt(int place)
    {
        var (facts, wheel) = (World.Art.Facts(Stage.Theme.Game), bIsSuper ? "superWheel" : "wheel");
        return WheelSector.Games((int?)Number("jackpot"), Number("games") ?? 0);

        decimal? Number(string name) => facts.Numbers(FormattableString.Invariant($"{wheel}.{place}.{name}")) is [var number] ? number : null;
    }

    private IEnumerator<Wait> CollectJackpot()
    {
        yield return Wait.For(_jackpot.Dress(Prizes.SumPrize.Jackpot()?.JP ?? "").Collect(JackpotWin));
        if (!EndsWithTotal)
        {
            Bar.SetWinImmediately(Data.decTotalWinNum);
        }
    }
}
