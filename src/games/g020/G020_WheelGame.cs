/*
 * Runs the candy wheel feature, from the change of scene to the collected total. Play repeats
 * Turn, which asks the server for a step and spins the wheel to the sector in the reply, and then
 * one routine that shows the result or moves on to the next wheel. _currentWheel is the state they
 * share: it selects the wheel, the sign and the branch taken. G020_WheelStage does the drawing,
 * and Restore rebuilds the same state from the last reply when a player comes back.
 */
using static Kavora.Games.G020.G020_WheelStage;
using Music = Kavora.Games.G020.G020_SoundSystem.Music;
using Sound = Kavora.Games.G020.G020_SoundSystem.Sound;

namespace Kavora.Games.G020;

/// <summary>Four wheels that turn by themselves, each until it leads on, and the super wheel that the player spins.</summary>
public sealed class G020_WheelGame : SlotFeature
{
    private const float BetweenTurns = 1.5f;
    private const float BehindJackpot = .3f;
    private const int FlyingCoins = 8;

    private readonly G020_GameManager _hub;
    private readonly G020_WheelStage _stage;
    private readonly SceneCover _cover;
    private readonly Flights _coins;
    private readonly AskingBoard _jackpot;
    private readonly AskingBoard _total;

    /// <summary>The wheel in play, from 0.</summary>
    private int _currentWheel;

    public G020_WheelGame(Node node, G020_SlotMainGame game, G020_WheelStage stage, FeatureBoards boards, Flights coins)
        : base(node)
    {
        (_hub, _stage, _cover, _coins) = (game.g020gm, stage, game.g020gm.Stage.PassageTo(SlotStage.Wheel), coins);
        var jackpot = BoardStyle.Jackpot("santa") with { PressSound = null, LockedFor = 1, GoesAfter = 4, RollTime = 2, ClosesFor = 1 };
        _jackpot = boards.Add("jackpot", jackpot, Sound.G020_SE_WheelWin_JP);
        var total = BoardStyle.Win("candy-wheel", "g020_on_the_wheels") with { RollTime = 2 };
        _total = boards.Add("wheel-total", total, Sound.G020_LSE_FrostelWheel_Collect);
    }

    protected override G020_GameData Data => _hub.gameData;

    private G020_SoundSystem Sounds => _hub.soundSystem;

    /// <summary>
    /// Needs a reply that holds a wheel: a missing or empty list throws here.
    /// </summary>
    private Gs.Wheel Turned => Data.wheelGameList![0];

    private G020_Wheel Wheel => _stage.listWheel[_currentWheel];

    private bool IsSuper => _currentWheel == SuperWheel;

    protected override IEnumerator<Wait> Intro()
    {
        // Set before the cover plays, because ShowWheels passes it to Open and counts the spins
        // from it.
        _currentWheel = 0;
        yield return Wait.For(_cover.Play(ShowWheels));
        Sounds.KeepPlaying(Music.G020_BGM_FrostelWheel, MachineSounds.FadeTime);
        yield return 2;
        _stage.PutInPlay(_currentWheel);
    }

    /// <summary>The tag counts the four wheels only: where no wheel comes next, the super wheel has turned.</summary>
    protected override void Restore()
    {
        // Finds the wheel that turned last, or null if none has. With a wheel both current and
        // next, a round tag of 2 gives wheel 1.
        int? last = Data.nextGameType != Gs.EnumGameType.GameWheel ? SuperWheel
            : Data.currentGameType == Gs.EnumGameType.GameWheel ? ServerNumber.Int(Data.roundTag) - 1
            : null;
        // If wheel 1 turned last and its sector leads on, play resumes on 2, otherwise on 1 again.
        // The super wheel has no successor, and null starts at 0 without reading Turned.
        _currentWheel = last is < SuperWheel && CheckToNextWheel() ? last.Value + 1 : last ?? 0;
        ShowWheels();
        _stage.PutInPlay(_currentWheel, isAtOnce: true);
        if (last is { } level)
        {
            // Must follow ShowWheels, because Open puts each wheel on a default sector and would
            // wipe out the hit.
            _stage.listWheel[level].RestOn(Turned.HitGridIndex, isLit: level == _currentWheel);
        }

        SetBottomBarWin();
        if (Data.nextGameType == Gs.EnumGameType.GameWheel)
        {
            Sounds.KeepPlaying(Music.G020_BGM_FrostelWheel);
        }
    }

    /// <summary>The super wheel is the last one, whatever game the replies on the way name next.</summary>
    protected override IEnumerator<Wait> Play()
    {
        // Already true if the player returns after the last turn; then a waiting jackpot is still
        // collected, but nothing turns.
        bool isOver = Data.nextGameType != Gs.EnumGameType.GameWheel;
        if (HasReturned)
        {
            yield return Wait.For(CollectJackpot());
        }

        while (!isOver)
        {
            // Decided before the turn, because the result routine may move _currentWheel on. Asked
            // afterwards, the step from wheel 3 to the super wheel would end the loop before that
            // one had turned.
            isOver = IsSuper;
            yield return Wait.For(Turn());
            // Chosen after Turn, so the check reads the new reply. A sector that does not lead on
            // leaves _currentWheel alone, and the same wheel turns again.
            yield return Wait.For(
                IsSuper ? WaitShowSuperWheelResult()
                : !CheckToNextWheel() ? ShowResult()
                : _currentWheel == SuperWheel - 1 ? WaitShowSuperWheel()
                : WaitShowChangeWheel());
        }
    }

    protected override IEnumerator<Wait> Collect()
    {
        Sounds.Stop(Music.G020_BGM_FrostelWheel);
        yield return Wait.For(Data.decCollectGameWin > 0 ? _total.Collect(Data.decCollectGameWin) : _total.Collect());
        yield return Wait.For(_cover.Play(ShowReels));
    }

    private bool CheckToNextWheel() => Turned.HitPrizes().Any(prize => prize.Tag is not null);

    private void ShowWheels()
    {
        _hub.winSymbolAniSystem.WinSymbolInit();
        _hub.Stage.GoTo(SlotStage.Wheel);
        // Holds the jackpot display at the reply's prizes until ShowReels enables it again.
        _hub.gameJpManager!.Freeze(Data.extraInfo.JpRandEachPrize);
        _stage.Open(_hub.PlayedBet, _currentWheel);
        ShowSpinsToCome();
    }

    private void ShowReels()
    {
        _stage.goSpWheelGroup.Active = false;
        _hub.Stage.GoBack();
        _hub.gameJpManager!.Enabled = true;
    }

    /// <summary>
    /// Counts one spin for each wheel from this one to the super wheel. Wheel 0 shows 4 - 0 + 1 = 5
    /// while it waits and 4 once it turns.
    /// </summary>
    private void ShowSpinsToCome(bool turns = false) => _stage.SetBoubleInfoGroup(SuperWheel - _currentWheel + (turns ? 0 : 1), IsSuper);

    private void SetBottomBarWin()
    {
        decimal sum = Data.decTotalWinNum + ServerNumber.Decimal(Data.extraInfo.WheelCollectCoins);
        if (sum > 0)
        {
            Bar.SetWinImmediately(sum);
        }
    }

    private IEnumerator<Wait> Turn()
    {
        yield return IsSuper ? Wait.For(_stage.AskForSuperSpin()) : Wait.Seconds(BetweenTurns);
        Sounds.Play(Sound.G004_SE_VaultLockCrash);
        if (IsSuper)
        {
            yield return .5f;
        }

        ShowSpinsToCome(turns: true);
        Link.SendStep();
        Sounds.Play(Sound.G001_SE_WheelTurn);
        // The sector is passed as a function, so it is read when the wheel asks for it and not at
        // the start, when Data may still hold the previous reply.
        yield return Wait.For(Wheel.Turn(Link, () => Turned.HitGridIndex));
    }

    private IEnumerator<Wait> WaitShowChangeWheel()
    {
        // Kept in a local, because Wheel follows _currentWheel, which is raised below.
        var left = Wheel;
        left.Shines = true;
        Sounds.Play(Sound.G020_SE_WheelWin);
        _stage.PutInPlay(++_currentWheel);
        yield return BetweenTurns;
        left.Shines = false;
        left.Light(false);
        _stage.ShowPointer(_currentWheel - 1);
        Sounds.Play(Sound.G020_SE_WheelChange);
    }

    private IEnumerator<Wait> WaitShowSuperWheel()
    {
        var left = Wheel;
        // Raised early so that the sign already announces the super wheel; the four small wheels
        // stay in view until PutInPlay.
        _currentWheel = SuperWheel;
        ShowSpinsToCome();
        left.Shines = true;
        Sounds.Play(Sound.G020_SE_WheelWin);
        yield return BetweenTurns;
        left.Shines = false;
        yield return .5f;
        _stage.FlashChange();
        Sounds.Play(Sound.G020_SE_ChangeToBigwheel);
        yield return .3f;
        _stage.PutInPlay(SuperWheel, isAtOnce: true);
        yield return .7f;
    }

    /// <summary>The prizes of a sector, one after the other.</summary>
    private IEnumerator<Wait> ShowResult()
    {
        ShowSpinsToCome();
        // Sectors that only lead on are left out. ToList fixes the prizes before the first wait,
        // so the loop does not go back to Turned between them.
        foreach (var prize in Turned.HitPrizes().Where(prize => prize.Coins is not null || prize.Jp is not null).ToList())
        {
            Wheel.Shines = true;
            Sounds.Play(Sound.G020_SE_WheelWin);
            _stage.Cheer();
            yield return Wait.For(prize.Jp is null ? FlyCoins() : CollectJackpot());
            Wheel.Shines = false;
        }
    }

    /// <summary>
    /// Not an iterator itself: the glow and the cheer start as soon as it is called, and only the
    /// returned routine is waited for. The glow stays on until Open clears it.
    /// </summary>
    private IEnumerator<Wait> WaitShowSuperWheelResult()
    {
        Wheel.Shines = true;
        _stage.Cheer();
        if (Data.collectGameType == Gs.EnumCollectGameType.CollectG020WheelJp)
        {
            return CollectJackpot();
        }

        Sounds.Play(Sound.G004_SE_WheelWin);
        return FlyCoins();
    }

    /// <summary>A stream that takes a second from the first coin's start to the last one's arrival.</summary>
    private IEnumerator<Wait> FlyCoins()
    {
        const float Flight = .6f;
        Sounds.Play(Sound.G020_SE_WheelWinLine);
        yield return .3f;
        for (int coin = 0; coin < FlyingCoins; coin++)
        {
            // Eight waits of (1 - .6) / 8 = .05 make .4 seconds; the last coin's flight of .6
            // completes the second.
            yield return (1 - Flight) / FlyingCoins;
            _coins.Fly(Wheel.HitPlace, Bar.m_unaTotalWin.Node.WorldPosition, Flight);
        }

        yield return Flight;
        SetBottomBarWin();
    }

    /// <summary>Collects a jackpot, where one waits.</summary>
    private IEnumerator<Wait> CollectJackpot()
    {
        // Play calls this on each return, so finding no jackpot to collect is an ordinary case.
        if (Data.collectGameType != Gs.EnumCollectGameType.CollectG020WheelJp)
        {
            yield break;
        }

        var music = Sounds.Entry(Music.G020_BGM_FrostelWheel);
        Sounds.FadeTo(music, BehindJackpot);
        yield return Wait.For(_jackpot.Dress(Turned.HitPrizes().Jackpot()?.JP ?? "").Collect(Data.decCollectGameWin));
        Sounds.FadeTo(music, 1);
        SetBottomBarWin();
    }
}
