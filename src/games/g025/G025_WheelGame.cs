using static Kavora.Client.SoundSystemCommon_Slot;
using Music = Kavora.Games.G025.G025_SoundSystem.Music;
using Sound = Kavora.Games.G025.G025_SoundSystem.Sound;

namespace Kavora.Games.G025;

/// <summary>The wheel and the super wheel of the mine.</summary>
public sealed class G025_WheelGame(Node node, G025_SlotMainGame game, WheelPair wheels, FeatureBoards boards, SceneCover cover)
    : LightWheelGame(node, game, wheels, boards, cover, "mule")
{
    private readonly G025_SoundSystem _sounds = game.g025gm.soundSystem;

    protected override AudioSourceCtrl WheelMusic => _sounds.Entry(Music.G025_BGM_WheelGame);

    protected override AudioSourceCtrl IntroSound => _sounds.Entry(Sound.G025_LSE_WheelGameStart);

    protected override AudioSourceCtrl TurnSound => _sounds.Entry(Sound.G025_G001_SE_WheelTurn);

    protected override AudioSourceCtrl WinSound => _sounds.Entry(Sound.G025_G004_SE_BigWheelWin);

    protected override AudioSourceCtrl JackpotSound => _sounds.Entry(Sound.G025_G018_LSE_WheelBonusJP);

    protected override float ResultStays => 1.5f;

    protected override void LeadIn() => _sounds.Play(Sound.G025_SE_CutScence_OhHoo);

    protected override IEnumerator<Wait> WindUp()
    {
        Hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);
        yield break;
    }
}
