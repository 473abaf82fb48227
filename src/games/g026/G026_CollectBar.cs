using System.Diagnostics.CodeAnalysis;
using Sound = Kavora.Games.G026.G026_SoundSystem.Sound;

namespace Kavora.Games.G026;

/// <summary>A pig coin for each wheel that was won; the tenth wins the super wheel.</summary>
public sealed partial class G026_CollectBar : LampRow
{
    private readonly G026_GameManager _hub;

    [SetsRequiredMembers]
    public G026_CollectBar(Node on, G026_GameManager hub)
        : base(on, hub.Stage.Theme, new Place(178, 112, 924, 40), new Place(8, 584, 704, 40), new LampLook("lamp").Times(LightWheelGame.AllLamps), "slot_super_wheel")
    {
        _hub = hub;
        LitInReply = () => hub.gameData.Lights.EndNowNum;
    }

    /// <summary>One more coin comes on. The tenth is the super wheel's, whatever the server has counted.</summary>
    public void ShowCollectCoinBarCoin()
    {
        int lit = _hub.gameData.nextGameType == Gs.EnumGameType.GameSuper ? LightWheelGame.AllLamps : Lit();
        LightUp(lit - 1, afterFlash: true);
        _hub.soundSystem.Play(lit == LightWheelGame.AllLamps ? Sound.G026_G015_SE_MeterCoin_max : Sound.G026_G018_SE_MeterAdded);
    }

    public void InitCoinBar() => SetLightMap(0);
}
