using static Kavora.Games.G020.G020_WheelStage;
using Music = Kavora.Games.G020.G020_SoundSystem.Music;
using Sound = Kavora.Games.G020.G020_SoundSystem.Sound;

namespace Kavora.Games.G020;

/// <summary>Four wheels that turn by themselves, each until it leads on, and the super wheel that the player spins.</summary>
public sealed class G020_WheelGame : SlotFeature
{
    private const float BetweenTurns = 1.5f;
    private const float BehindJackpot = .3f;
    private const int FlyingCoins = 6;

    private readonly G020_GameManager _hub;
    private readonly G020_WheelStage _stage;
    private readonly SceneCover _cover;
    private readonly Flights _coins;
    private readonly AskingBoard _jackpot;
    private readonly AskingBoard _total;

    public G020_WheelGame(Node node, G020_SlotMainGame game, G020_WheelStage stage, FeatureBoards boards, SceneCover cover, Flights coins)
        : base(node)
    {
        (_hub, _stage, _cover, _coins) = (game.g020gm, stage, cover, coins);
        var (jackpot, result) = (Sounds.Entry(Sound.G020_SE_WheelWin_JP), Sounds.Entry(Sound.G020_LSE_FrostelWheel_Collect));
        _jackpot = boards.Add("jackpot", BoardStyle.Jackpot("santa") with { Sound = jackpot, LockedFor = 1, GoesAfter = 4, RollTime = 2, HoldAfterCut = .5f });
        _total = boards.Add("wheel-total", BoardStyle.Win("candy-wheel", "g020_on_the_wheels") with { Sound = result, RollTime = 2, HoldAfterCut = .5f });
    }

    protected override G020_GameData Data => _hub.gameData;

    private G020_SoundSystem Sounds => _hub.soundSystem;

    private Gs.Wheel Turned => Data.wheelGameList![0];

    private bool HasTurned => Data.currentGameType == Gs.EnumGameType.GameWheel;

    /// <summary>The wheel that has turned last, from 0.</summary>
    private int LastWheel => ServerNumber.Int(Data.roundTag) - 1;

    /// <summary>The wheel in play.</summary>
    private int iCurrentWheel => LastWheel + (CheckToNextWheel() ? 1 : 0);

    protected override IEnumerator<Wait> Intro()
    {
        yield return Wait.For(_cover.Play(ShowWheels));
    }

    protected override void Restore() => ShowWheels();

    protected override IEnumerator<Wait> Play()
    {
        Sounds.Keep(Music.G020_BGM_FrostelWheel);
        yield return Wait.For(CollectJackpot());
        while (Data.nextGameType == Gs.EnumGameType.GameWheel)
        {
            int level = iCurrentWheel;
            yield return Wait.For(Turn(level));
            if (Turned.HitPrizes().Any(prize => prize.Tag is null))
            {
                yield return Wait.For(ShowResult(level));
            }

            if (CheckToNextWheel())
            {
                yield return Wait.For(WaitShowChangeWheel(level + 1));
            }
        }
    }

    protected override IEnumerator<Wait> Collect()
    {
        Sounds.Stop(Music.G020_BGM_FrostelWheel);
        yield return Wait.For(_total.Collect(Data.decCollectGameWin));
        yield return Wait.For(_cover.Play(ShowReels));
    }

    private bool CheckToNextWheel() => HasTurned && Turned.HitPrizes().Any(prize => prize.Tag is not null);

    private void ShowWheels()
    {
        _hub.winSymbolAniSystem.WinSymbolInit();
        _hub.Stage.ShowReels(false);
        _hub.gameJpManager!.StandAt(Data.extraInfo.JpRandEachPrize);
        _stage.Open(Data.wheelGameList!.Skip(1), iCurrentWheel);
        if (HasTurned)
        {
            _stage.listWheel[LastWheel].RestOn(Turned.HitGridIndex, isLit: !CheckToNextWheel());
        }

        ShowWheelsLeft(iCurrentWheel);
        SetBottomBarWin();
    }

    private void ShowReels()
    {
        _stage.Stage.Active = false;
        _hub.Stage.ShowReels(true);
        _hub.gameJpManager!.Enabled = true;
    }

    private void ShowWheelsLeft(int level, bool turns = false) => _stage.SetBoubleInfoGroup(SuperWheel - level + (turns ? 0 : 1), level == SuperWheel);

    private void SetBottomBarWin()
    {
        decimal sum = Data.decTotalWinNum + ServerNumber.Decimal(Data.extraInfo.WheelCollectCoins);
        if (sum > 0)
        {
            Bar.SetWinImmediately(sum);
        }
    }

    private IEnumerator<Wait> Turn(int level)
    {
        var wheel = _stage.listWheel[level];
        yield return level == SuperWheel ? Wait.For(wheel.AskForSpin()) : Seconds(BetweenTurns);
        Sounds.Play(Sound.G004_SE_VaultLockCrash);
        ShowWheelsLeft(level, turns: true);
        Link.SendStep();
        yield return Wait.For(wheel.Turn(Link, () => Turned.HitGridIndex, Sounds.Entry(Sound.G001_SE_WheelTurn)));
        ShowWheelsLeft(iCurrentWheel);
        Sounds.Play(level == SuperWheel ? Sound.G004_SE_WheelWin : Sound.G020_SE_WheelWin);
    }

    private IEnumerator<Wait> WaitShowChangeWheel(int next)
    {
        yield return Seconds(BetweenTurns);
        _stage.ChangeTo(next);
        Sounds.Play(next == SuperWheel ? Sound.G020_SE_ChangeToBigwheel : Sound.G020_SE_WheelChange);
        yield return Seconds(next == SuperWheel ? 1 : 0);
    }

    private IEnumerator<Wait> ShowResult(int level)
    {
        _stage.Cheers = true;
        yield return Seconds(.3f);
        if (Turned.HitPrizes().Any(prize => prize.Coins is not null))
        {
            Sounds.Play(Sound.G020_SE_WheelWinLine);
            for (int coin = 0; coin < FlyingCoins; coin++)
            {
                _coins.Fly(_stage.listWheel[level].HitPlace, Bar.m_unaTotalWin.Node.WorldPosition, .6f);
                yield return Seconds(.08f);
            }

            yield return Seconds(.5f);
        }

        yield return Wait.For(CollectJackpot());
        SetBottomBarWin();
        _stage.Cheers = false;
    }

    /// <summary>Where one waits.</summary>
    private IEnumerator<Wait> CollectJackpot()
    {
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
