/*
 * Plays the wheel bonus of a map cell as a series of steps that the main game runs: the map point,
 * the wheel itself, then the collecting and the way back to the map. Play asks for the start,
 * awaits the reply, covers the change of scene and lets Turn spin the wheel to the sector the game
 * data names. The result is thus fixed before the wheel moves. Play calls SetWheelInformation on
 * either of its paths, and collecting relies on the booster remembered there.
 */
using System.Numerics;
using Music = Kavora.Games.G042.G042_SoundSystem.Music;
using Sound = Kavora.Games.G042.G042_SoundSystem.Sound;

namespace Kavora.Games.G042;

/// <summary>The wheel of a cell of the map. Every sector wins coins, the first one the cell's booster besides.</summary>
public sealed partial class G042_WheelGame : IMapWheelBonus
{
    private const float Size = 600;
    private const float SpinsItselfAfter = 3;

    private readonly SlotTheme _theme;
    private readonly SlotStage _stage;
    private readonly SceneCover _passage;
    private readonly EasingTimer _etWait;
    /// <summary>
    /// Set by SetWheelInformation. It is the booster on offer in the first sector, not proof that
    /// it was won; CheckHasBuffBonus decides that.
    /// </summary>
    private Booster _nowBuffBonus;

    /// <summary>The player came back to the wheel, so its start is not announced again.</summary>
    private bool _isResumed;

    internal G042_WheelGame(Node node, G042_GameManager hub, SlotStage stage) : base(node)
    {
        (Hub, _theme, _stage, _passage) = (hub, stage.Theme, stage, stage.PassageTo(SlotStage.Wheel));
        var house = stage.HouseOf(SlotStage.Wheel);
        var (stand, dress) = (house.WheelStand!, house.WheelDress!);
        AddSigns(house);
        // The wheel is laid out at a fixed 600 and scaled to its stand: a stand 450 wide gives
        // .75.
        goWheelGroup = rtWheelGroup = new Node(stand, "group") { SizeDelta = new Vector2(Size), Scale = stand.SizeDelta / Size };
        var view = dress.Build(rtWheelGroup, Size);
        (wheelTransform, vecWheelCoins) = (view.Turns, [.. view.Words]);
        var word = view.Words[0].Node;
        // The first sector holds a picture besides its coins, so the word is moved inward and made
        // smaller to leave room for it.
        imgFeature = new FittedImage(new Node(word.Parent!, "booster") { Position = new Vector2(0, 161), SizeDelta = new Vector2(62) }, World.Art.White);
        (word.Position, word.SizeDelta) = (new Vector2(0, 105), new Vector2(52, 44));
        // Counts vecWheelCoins, so it has to follow their assignment.
        AddEffects(view);
        btnWheelSpin = dress.AddButton(rtWheelGroup, Btn_WheelSpin);
        _etWait = new EasingTimer(node);
        (vecWheelStart, fSpeedUp, fWheelLoop, iWheelCanStopRound) = ([-.4f, -.6f, -.4f, 0, .4f], .12f, 8, 2);
        (fWaitSpeedDown, fSpeedDown, vecWheelEnd) = (720, .044f, [.4f, .2f, 0, -.2f, -.25f, -.15f]);
        Steps = new SpecialSteps(this)
        {
            IsAtAverage = true,
            Intro = hub.mapManager.ShowMapPoint,
            Play = Play,
            Collect = WaitWheelBonusFinish,
            HandBack = () => hub.mainGame.TakeBack(Exit.ShowTotal),
        };
    }

    private G042_GameManager Hub { get; }

    public SpecialSteps Steps { get; }

    /// <summary>
    /// Needs a list with at least one wheel; CheckHasBuffBonus is the member that copes with null
    /// or empty.
    /// </summary>
    private Gs.Wheel Wheel => Hub.gameData.wheelGameList![0];

    /// <summary>
    /// Sectors share the circle evenly: with 8 of them, index 3 rests at 135 degrees.
    /// </summary>
    private float WinAngle => Wheel.HitGridIndex * 360f / vecWheelCoins.Count;

    private G042_SoundSystem Sounds => Hub.soundSystem;

    /// <summary>
    /// Enters at Play, past the intro that shows the map point, so the map is brought up here.
    /// </summary>
    public void WheelRecover()
    {
        _isResumed = true;
        Hub.mapManager.SetShown(true);
        Hub.mainGame.HandOver(Steps, Phase.Play);
    }

    /// <summary>
    /// Only the first sector carries the booster. A null or empty list does not match the pattern
    /// and gives false.
    /// </summary>
    public bool CheckHasBuffBonus() => Hub.gameData.wheelGameList is [{ HitGridIndex: 0 }, ..];

    /// <summary>Pressed by the player, or by itself after a while.</summary>
    public void Btn_WheelSpin()
    {
        Sounds.Play(Sound.G042_G021_SE_WheelBonusPress);
        Sounds.Play(Sound.G042_G021_LSE_WheelBonusSpin);
        btnWheelSpin.Interactable = false;
        // Together with the disabled button this keeps a press and the timer from spinning the
        // wheel twice.
        _etWait.Cancel();
        _waitLight.Active = false;
        btnWheelSpin.Node.Calm();
        _pressSplash.Play();
        WheelSpin();
        Delay(2, () => _rollingBees.Play());
    }

    protected override void OnFixed() => WheelBonusUpdate();

    /// <summary>A wheel whose result is known stands there as it came to rest.</summary>
    private IEnumerator<Wait> Play()
    {
        // Read and cleared at once, so that the next wheel is announced again.
        bool isResumed = _isResumed;
        _isResumed = false;
        // When the next game is no longer the wheel, it has been turned already: it is set at its
        // winning angle without a spin, and the steps go on to collecting.
        if (Hub.gameData.nextGameType != Gs.EnumGameType.GameWheel)
        {
            SetWheelInformation();
            wheelTransform.Angle = WinAngle;
            yield break;
        }

        var board = Hub.panelManager.WheelStart;
        board.Show();
        if (!isResumed)
        {
            Sounds.Play(Sound.G042_LSE_WheelGame_Intro);
        }

        yield return board.Answer();
        Hub.gameNetwork.SendStep();
        yield return board.Close();
        // SetWheelInformation reads the wheel from the game data, so the reply has to be in before
        // the passage plays.
        yield return Hub.gameNetwork.Reply();
        yield return Wait.For(_passage.Play(SetWheelInformation));

        // Until now its pictures were seen to part.
        Hub.mapManager.SetShown(false);
        yield return Wait.For(Turn());
    }

    private IEnumerator<Wait> Turn()
    {
        Sounds.KeepPlaying(Music.G042_BGM_WheelGame);
        btnWheelSpin.Interactable = _waitLight.Active = _rimLights.Active = true;
        btnWheelSpin.Node.Pulse(1.15f, .7f);
        // Starts the wheel if the player does not. ComeToRest below waits for the stop in either
        // case.
        _etWait.After(SpinsItselfAfter, Btn_WheelSpin);
        yield return Wait.For(ComeToRest(WinAngle));
        _winLight.Active = true;
        Sounds.Stop(Sound.G042_G021_LSE_WheelBonusSpin);
        Sounds.Play(Sound.G042_G021_SE_WheelBonusStop);
        yield return 1.5f;
    }

    private IEnumerator<Wait> WaitWheelBonusFinish()
    {
        _winLight.Active = _rimLights.Active = false;
        Sounds.Stop(Music.G042_BGM_WheelGame);
        // The booster is passed on only when the first sector was hit; for any other the panel
        // gets null and shows coins alone.
        yield return Wait.For(Hub.panelManager.ShowWheelCollect(Hub.gameData.decCollectGameWin, CheckHasBuffBonus() ? _nowBuffBonus : null));
        yield return Wait.For(_passage.Play(() =>
        {
            _stage.GoBack();
            Hub.mapManager.SetShown(true);
        }));
        // Comes after the passage, since the map has to be in view again.
        yield return Wait.For(Hub.mapManager.ShowCurrPointBooster());
    }

    /// <summary>The wheel stands in its place, with the prizes on it.</summary>
    private void SetWheelInformation()
    {
        _stage.GoTo(SlotStage.Wheel);
        WheelInit();
        // Words and sectors are paired by position, and pairing ends with the shorter list. A
        // sector without readable coins gets an empty word.
        foreach (var (text, grid) in vecWheelCoins.Zip(Wheel.GridList))
        {
            string? coins = grid.PrizeList.FirstOrDefault(prize => prize.Coins is not null)?.Coins.Coin;
            text.Text = ServerNumber.DecimalIn(coins) is { } sum ? GameTool.UnitCoins(sum) : "";
        }

        string? booster = Wheel.GridList.FirstOrDefault()?.PrizeList.FirstOrDefault(prize => prize.SlotScreenBuff is not null)?.SlotScreenBuff.ScreenBuff;
        // An unknown name yields the enum's default value rather than null, so the check below
        // compares names to tell a real match from that default.
        _nowBuffBonus = Enum.GetValues<Booster>().FirstOrDefault(known => known.ToString() == booster);
        if (_nowBuffBonus.ToString() != booster)
        {
            World.Log.Error("[G042_WheelGame]SetWheelInfomation : 出現指定內容以外的獎勵字串，請再檢查。輸入的字串：" + booster, this);
        }

        imgFeature.Picture = World.Art[_theme.Own(BoosterRow.PictureOf(_nowBuffBonus))];
        // The pictures for an extra reel or row are drawn at full size, the others at .7.
        imgFeature.Node.Scale = new Vector2(_nowBuffBonus is Booster.AddReel or Booster.AddRow ? 1 : .7f);
        _booster.Picture = imgFeature.Picture;
        _boosterName.Says("g042_booster_" + _nowBuffBonus, Hub.superFreeGame.MoreGames);
        // Turn enables the button again, so no press counts while the passage is still playing.
        btnWheelSpin.Interactable = false;
    }
}
