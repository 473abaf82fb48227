using static Kavora.Games.G004.G004_MainUICtrl;
using EnumWheelType = Pb.GsProtocol.TessivarExtraInfo.Types.EnumWheelType;
using Music = Kavora.Games.G004.G004_SoundSystem.Music;
using Sound = Kavora.Games.G004.G004_SoundSystem.Sound;

namespace Kavora.Games.G004;

/// <summary>The big wheel, the small wheel that follows it, and the tokens or the board that end the bonus.</summary>
public sealed class G004_WheelBonusGame : SlotFeature
{
    private const float ResultStays = 2;

    private readonly G004_GameManager _hub;
    private readonly G004_WheelUICtrl wheelUICtrl;
    private readonly SceneCover _cut;
    private readonly AskingBoard _jackpot;
    private readonly AskingBoard _soFar;
    private readonly AskingBoard _coins;
    private readonly AskingBoard _picked;

    public G004_WheelBonusGame(Node node, G004_SlotMainGame game, G004_WheelUICtrl wheels, SceneCover cut)
        : base(node)
    {
        _hub = game.g004_GM;
        wheelUICtrl = wheels;
        _cut = cut;
        _jackpot = _hub.Boards.Add("jackpot", BoardStyle.Jackpot("stag"));
        _soFar = _hub.Boards.Add("wheel-so-far", new BoardStyle("squirrel", "slot_you_win", "g004_spin_again", null) { RollTime = 0, GoesAfter = ResultStays });
        _coins = _hub.Boards.Add("wheel-coins", BoardStyle.Win("squirrel", "g004_on_the_wheels"));
        _picked = _hub.Boards.Add("wheel-picks", BoardStyle.Win("falling-token", "g004_in_the_leaves"));
    }

    protected override G004_GameData Data => _hub.gameData;

    private G004_SoundSystem Sounds => _hub.soundSys;

    private Gs.TessivarWheelMap Map => Data.extraInfo.WheelmapInfo;

    protected override IEnumerator<Wait> Intro()
    {
        if (Data.extraInfo.WheelmapInfo is null)
        {
            yield return Send();
        }

        yield return Wait.For(_cut.Play(ShowWheels));
    }

    protected override void Restore() => ShowWheels();

    protected override IEnumerator<Wait> Play()
    {
        Sounds.Keep(Music.WheelBonus);
        while (Map.NextWheelType != EnumWheelType.None)
        {
            yield return Wait.For(Map.NextWheelType == EnumWheelType.WheelBig ? SpinBig() : AutoSpinSmall());
        }
    }

    protected override IEnumerator<Wait> Collect()
    {
        Sounds.Stop(Music.WheelBonus);
        yield return Wait.For(Data.extraInfo.PickgameInfo is null ? CollectWheel() : EnterPickGame());
        yield return Wait.For(_cut.Play(ShowBaseGame));
    }

    private void ShowWheels()
    {
        _hub.mainUICtrl.SwiftBG(GameState.WheelBonus);
        wheelUICtrl.InitWheel(Map);
        if (Map.NextWheelType != EnumWheelType.None)
        {
            return;
        }

        wheelUICtrl.bigWheel.Light(true);
        if (Map.NowWheelType != EnumWheelType.WheelBig)
        {
            wheelUICtrl.TransferToSmallWheel(Map, isAtOnce: true);
            wheelUICtrl.smallWheel.RestOn(Map.SmallWheelIndex, isLit: true);
        }
    }

    private void ShowBaseGame()
    {
        wheelUICtrl.CloseWheel();
        _hub.mainUICtrl.SwiftBG(GameState.BaseGame);
    }

    private IEnumerator<Wait> SpinBig()
    {
        var wheel = wheelUICtrl.bigWheel;
        wheel.Light(false);
        yield return Wait.For(wheel.AskForSpin());
        Sounds.Play(Sound.WheelBtnSound);
        Link.SendStep();
        yield return Wait.For(wheel.Turn(Link, () => Map.BigWheelIndex, Sounds.Entry(Sound.WheelRunning)));
        Sounds.Play(Sound.BigWheelWin);
        yield return Seconds(ResultStays);
    }

    private IEnumerator<Wait> AutoSpinSmall()
    {
        wheelUICtrl.TransferToSmallWheel(Map, isAtOnce: false);
        Sounds.Play(Sound.SmallWheelOpen);
        yield return Seconds(2);
        Link.SendStep();
        yield return Wait.For(wheelUICtrl.smallWheel.Turn(Link, () => Map.SmallWheelIndex, Sounds.Entry(Sound.WheelRunning)));
        Sounds.Play(Sound.WheelPrizeHit);
        yield return Seconds(ResultStays);
        if (Map.NextWheelType != EnumWheelType.None)
        {
            yield return Wait.For(_soFar.AskWin(ServerNumber.Decimal(Map.WheelgameWinCoins)));
            wheelUICtrl.TransferToBigWheel();
            yield return Seconds(1);
        }
    }

    private IEnumerator<Wait> CollectWheel()
    {
        bool isJackpot = Map.NowWheelType == EnumWheelType.WheelBig;
        Sounds.Play(isJackpot ? Sound.HitJP : Sound.WheelCoinsResultBoard);
        return isJackpot
            ? _jackpot.Dress(Map.BigWheelGridNameInfo[Map.BigWheelIndex]).Collect(ServerNumber.Decimal(Map.BigWheelGridCoinInfo[Map.BigWheelIndex]))
            : _coins.Collect(ServerNumber.Decimal(Map.WheelgameWinCoins));
    }

    private IEnumerator<Wait> EnterPickGame()
    {
        wheelUICtrl.CloseWheel();
        _hub.mainUICtrl.SwiftBG(GameState.PickGame);
        yield return Wait.For(_hub.pickGame.Play());
        Sounds.Stop(Music.PickGame);
        Sounds.Play(Sound.PickGameRsultBoard);
        yield return Wait.For(_picked.Collect(ServerNumber.Decimal(Data.extraInfo.PickgameInfo.WinCoins)));
    }
}
