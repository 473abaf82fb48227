using System.Numerics;
using Sound = Kavora.Games.G015.G015_SoundSystem.Sound;

namespace Kavora.Games.G015;

/// <summary>Free games light an eye and begin with a board. Super free games add twenty scarabs to the reels.</summary>
public sealed class G015_SlotFreeAndJPGame : MatchFreeGame
{
    private const int AddedScarabs = 20;
    private const float FirstScarab = 1;
    private const float LastScarab = 4;
    private const float ScarabStays = .7f;

    /// <summary>Where scarabs fall, counted from the middle of the reels in units of the world. Two after each other share a part.</summary>
    private static readonly (Vector2 From, Vector2 To)[] Falls =
    [
        (new(1, 1), new(2, 1)),
        (new(-2, 1), new(-1, 1)),
        (new(-2, -1.2f), new(-1, -1)),
        (new(1, -1.2f), new(2, -1)),
        (new(-1, -1), new(2, 1)),
    ];

    private readonly ArcFlights _scarabs;
    private readonly AskingBoard _added;

    /// <summary>These games have been won by the last eye.</summary>
    private bool _hasFullMeter;

    /// <summary>The names of the free games over the reels, in both houses.</summary>
    private readonly Label[] _names;

    public G015_SlotFreeAndJPGame(SlotStage stage, G015_SlotMainGame game, FeatureBoards boards, ArcFlights scarabs)
        : base(stage, game, boards, "jackal-statue")
    {
        Hub = game.g015gm;
        _scarabs = scarabs;
        _names = [.. from feature in (string[])[SlotStage.FreeGames, SlotStage.SuperFreeGames] select Sign(stage.HouseOf(feature).Before)];
        _added = boards.Add("scarabs", new BoardStyle("scarab", "match_super_free_games", "g015_scarabs_added", null)
        {
            Dress = BoardDress.Super,
            GoesAfter = 2,
            ClosesFor = 1,
        });
        StartBoard.Answered += () => Hub.soundSystem.Play(Sound.G015_SlotCommon_SE_FreeGamesCutscene);
        TotalBoard.Answered += () => Game.FadeMusicTo(1, 0);
    }

    /// <summary>Which games begin, the next game alone tells.</summary>
    public override bool IsSuper => (Hub.bInFreeGame, Data.nextGameType) switch
    {
        (false, Gs.EnumGameType.GameFree) => false,
        (false, Gs.EnumGameType.GameSuperfree) => true,
        _ => base.IsSuper,
    };

    protected override G015_GameManager Hub { get; }

    protected override AudioSourceCtrl IntroSound => Hub.soundSystem.Entry(Sound.G015_LSE_FreeGamesIntro);

    protected override bool MusicPlaysUnderTotal => true;

    /// <summary>Behind a match the board with the total comes at once.</summary>
    protected override float TotalComesAfter => Data.currentGameType == Gs.EnumGameType.GameJp ? 0 : base.TotalComesAfter;

    protected override FreeBoardStyles BoardStyles => (base.BoardStyles with { More = base.BoardStyles.More with { GoesAfter = 2.95f, ClosesFor = .4f } })
        .Each(style => style with { PressSound = SoundSystemCommon_Slot.SlotCommonAudioSource.SE_Slot_BetButton_09 });

    public override IEnumerator<Wait> ShowFreeExtra()
    {
        Hub.show_extra_game = true;
        Game.ShowScatters();
        yield return 2;
        Game.FadeMusicTo(.5f, 0);
        yield return Wait.For(Dressed(MoreBoard!, BoardStyles.More).Ask(FreeCount.ExtraRound));
        Game.FadeMusicTo(1, 0);
        Hub.show_extra_game = false;
    }

    protected override IEnumerator<Wait> ShowFreeStart()
    {
        Game.ShowScatters();
        FeatureMeterCount();
        yield return 1.5f;
        Game.FadeMusicTo(.5f, 0);
        yield return Wait.For(Dressed(StartBoard, BoardStyles.Start).Ask(FreeCount.MaxRound));
    }

    /// <summary>The first spin begins meanwhile, and turns on until all scarabs are on the reels.</summary>
    protected override IEnumerator<Wait> BeforeFirstSpin()
    {
        if (IsSuper)
        {
            Run(AddScarabs());
        }

        return base.BeforeFirstSpin();
    }

    protected override IEnumerator<Wait> ShowFreeWin(decimal win)
    {
        Game.FadeMusicTo(.5f, 0);
        return base.ShowFreeWin(win);
    }

    /// <summary>On the way home the gate alone is heard.</summary>
    protected override IEnumerator<Wait> Pass(bool isIn, Action change)
    {
        if (!isIn)
        {
            Music.Stop();
        }

        return base.Pass(isIn, change);
    }

    protected override void EnterStage()
    {
        base.EnterStage();
        Array.ForEach(_names, name => name.Says(Title));
        Hub.HolyCabinet.Stand(isInGate: true);
    }

    protected override void LeaveStage()
    {
        base.LeaveStage();
        if (_hasFullMeter)
        {
            _hasFullMeter = false;
            Hub.collectBar.SetLightMap(0);
        }

        Hub.HolyCabinet.Stand(isInGate: false);
    }

    private static Label Sign(Node on) => BarKit.Field(on, 0, 0, 432, 40)
        .Stands(new Place(424, 112, 432, 40), new Place(187, 517, 432, 40, .8f)).TextInside("", new TextLook(28, Face.Gold, 5), 20);

    /// <summary>The server has emptied a full meter already.</summary>
    private void FeatureMeterCount()
    {
        if (!Hub.bNoFeatureAdd && Hub.FeatureMeterNum is { } eyes)
        {
            _hasFullMeter = eyes == 0;
            Hub.collectBar.SetLightMap(_hasFullMeter ? G015_SlotMainGame.Eyes : eyes, true);
            Hub.soundSystem.Play(_hasFullMeter ? Sound.G015_SE_MeterLight_max : Sound.G015_SE_MeterLight);
        }
    }

    private IEnumerator<Wait> AddScarabs()
    {
        Hub.waitFor30Added = true;
        int fallen = 0;
        for (int scarab = 0; scarab < AddedScarabs; scarab++)
        {
            Delay(World.Random.Range(FirstScarab, LastScarab), () => AddScarab(++fallen));
        }

        yield return LastScarab;
        yield return Wait.For(_added.Ask(AddedScarabs));
        Hub.waitFor30Added = false;
    }

    /// <param name="number">Counts from 1.</param>
    private void AddScarab(int number)
    {
        var random = World.Random;
        var (from, to) = Falls[number / 2 % Falls.Length];
        var place = Game.wins.MiddleOf(2, 1) + new Vector2(random.Range(from.X, to.X), random.Range(from.Y, to.Y));
        Hub.soundSystem.Play(Sound.G015_SE_UltraBounsAddScarab);
        _scarabs.Drop(place, ScarabStays);
        if (number == AddedScarabs)
        {
            Delay(ScarabStays, () => Hub.soundSystem.Stop(Sound.G015_SE_UltraBounsAddScarab));
        }
    }
}
