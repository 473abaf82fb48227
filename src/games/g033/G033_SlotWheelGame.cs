using System.Numerics;
using Music = Kavora.Games.G033.G033_SoundSystem.Music;
using Sound = Kavora.Games.G033.G033_SoundSystem.Sound;

namespace Kavora.Games.G033;

/// <summary>The wheel of jackpots and free games. Its result is known before it turns; it stops beside a great prize and is pushed onto it.</summary>
public sealed class G033_SlotWheelGame : SlotFeature
{
    private const int Sectors = 12;
    private const float Size = 462;
    private const float AutoSpin = 5;

    private static readonly int[] BigPrizeIndexList = [0, 6];

    private readonly G033_GameManager _hub;
    private readonly TurningWheel _wheel;
    private readonly G033_PixieCtrl _pixie;

    internal G033_SlotWheelGame(Node screen, SlotTheme theme, G033_GameManager hub)
        : base(new Node(screen, "wheel-game").Fill())
    {
        _hub = hub;
        Stage = FeatureStageKit.Stage(Node, theme, null, "spell-book");
        _wheel = new TurningWheel(Stage.Box("wheel", 0, 0, Size, Size).Stands(new Place(409, 142, Size, Size), new Place(44, 316, Size, Size, 1.37f)), Sectors);
        _wheel.AddButton();
        _pixie = new G033_PixieCtrl(Stage, theme, hub.soundSystem);
    }

    internal Node Stage { get; }

    private Gs.Wheel Record => _hub.gameData.wheelGameList![0];

    private G033_SoundSystem Sounds => _hub.soundSystem;

    /// <summary>The wheel stands on its prize, which is still to be taken.</summary>
    protected override void Restore()
    {
        PutUp();
        _wheel.RestOn(Record.HitGridIndex, isLit: true);
        _pixie.InitPixie(true);
    }

    protected override IEnumerator<Wait> Intro()
    {
        yield return Send();
        yield return Wait.For(_hub.uiManager.Pass(Gs.EnumGameType.GameWheel, Sound.G033_SE_WheelGameCutScene, PutUp));
        yield return Wait.For(_pixie.ShowPixieStart());
    }

    protected override IEnumerator<Wait> Play()
    {
        Sounds.Keep(Music.G033_BGM_WheelGame);
        yield return Wait.For(_wheel.AskForSpin(AutoSpin));
        Sounds.Play(Sound.G033_G021_SE_WheelGamePress);
        int hit = Record.HitGridIndex;
        int miss = !BigPrizeIndexList.Contains(hit) ? 0 : World.Random.Range(0, 2) == 0 ? -1 : 1;
        yield return Wait.For(_wheel.Turn(Link, () => (hit + miss + Sectors) % Sectors, Sounds.Entry(Sound.G033_G021_LSE_WheelGameSpin)));
        if (miss != 0)
        {
            yield return Wait.For(Rebound(hit, miss));
        }

        Sounds.Play(Sound.G033_G021_SE_WheelBonusStop);
        yield return Seconds(1);
    }

    /// <summary>Free games follow without a collect.</summary>
    protected override IEnumerator<Wait> Collect()
    {
        if (Record.SumPrize[0].Jp is not { } jackpot)
        {
            Sounds.FadeOut(Music.G033_BGM_WheelGame, .8f);
            yield return Wait.Until(() => Sounds.efMusicFade.bFinish);
            Sounds.Stop(Music.G033_BGM_WheelGame);
            Run(_pixie.ShowPixieWin(.25f));
            yield return Seconds(.6f);
            yield break;
        }

        Sounds.Stop(Music.G033_BGM_WheelGame);
        yield return Wait.For(_hub.panelManager.ShowJackpotCollect(jackpot));
        Bar.ShowWin(ServerNumber.Decimal(jackpot.Coins), false, true, -1, null, false);
        _hub.gameJpManager!.SetJpNumByType(JackpotNames.IndexOf(jackpot.JP));
        yield return Wait.For(_pixie.ShowPixieWin(.5f));
        yield return Wait.For(_hub.uiManager.Leave(Gs.EnumGameType.GameWheel, Sound.G033_SE_WheelGameTOBase));
    }

    protected override void HandBack()
    {
        if (Data.nextGameType == Gs.EnumGameType.GameFree)
        {
            _hub.slotFreeGame.Begin();
        }
        else
        {
            base.HandBack();
        }
    }

    private void PutUp()
    {
        _hub.uiManager.SetGameUI(Gs.EnumGameType.GameWheel);
        _hub.jackpotLockManager.PauseJpUpdate();
        _wheel.Write(Record.Sectors(_ => new WheelSector(Wording.Of("g033_free_sector"), WheelSector.Gold)));
        _wheel.RestOn(.5f);
        _pixie.InitPixie(false);
    }

    /// <param name="miss">The side of the won sector on which the wheel has stopped.</param>
    private IEnumerator<Wait> Rebound(int hit, int miss)
    {
        var (sound, delay, flight, push) = miss < 0 ? (Sound.G033_SE_TouchWheel, .9f, 1.1f, .6f) : (Sound.G033_G017_SE_ReTrigger, .8f, 1.4f, .4f);
        float sector = hit + miss;
        _wheel.Light(false);
        Sounds.PlayAudio(sound, delay);
        yield return Wait.For(_pixie.ShowPixieSpecial(_wheel.Node.ToWorld(new Vector2(miss * .42f, .22f) * Size), flight));
        var turning = World.Tweens.To(() => sector, value => _wheel.RestOn(sector = value), hit, push, this);
        yield return Wait.While(() => turning.IsActive);
        _wheel.Light(true);
    }
}
