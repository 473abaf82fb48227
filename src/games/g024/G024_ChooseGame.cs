using Sound = Kavora.Games.G024.G024_SoundSystem.Sound;

namespace Kavora.Games.G024;

/// <summary>The dragon's choice. Its mystery stands in the middle, and its numbers roll long.</summary>
public sealed class G024_ChooseGame(Node screen, SlotTheme theme, G024_SlotMainGame game) : OptionChoice(screen, theme, game, StyleOf(game.g024gm.soundSystem))
{
    private readonly G024_GameData _data = game.g024gm.gameData;

    protected override IReadOnlyList<FreeOption> Options =>
        [.. _data.extraInfo.WheelGameInfo[^1].Cells.Select(cell => new FreeOption(cell.MaxRound, cell.WildNum, cell.AddRound, cell.AddWildNum))];

    protected override int Chosen => _data.extraInfo.WheelGameInfo[^1].ChooseIdx;

    protected override void Send(int option) => G024_Network.SendChooseRequestTs(option);

    private static ChoiceStyle StyleOf(G024_SoundSystem sounds) => new()
    {
        Mystery = 2,
        Sky = "sky-free",
        Host = "dragon",
        Wild = "gold-wild",
        ChoosesItselfAfter = 3.6f,
        GamesRoll = 6.75f,
        WildsRollOn = 2.6f,
        Opens = .3f,
        PowerNotice = 2,
        ResultStays = 1.6f,
        Music = sounds.Entry(G024_SoundSystem.Music.G024_BGM_ChooseGame),
        Rolls = sounds.Entry(Sound.G024_SE_AddSpinAndW1),
        RollStops = sounds.Entry(Sound.G024_SE_AddSpinAndW1Stop),
        Shows = sounds.Entry(Sound.G024_SE_Boom),
        Power = sounds.Entry(Sound.G024_SE_PowerMode),
        Adds = sounds.Entry(Sound.G024_SE_SpinAndW1Change),
    };
}
