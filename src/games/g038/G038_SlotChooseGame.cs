using System.Numerics;
using Sound = Kavora.Games.G038.G038_SoundSystem.Sound;

namespace Kavora.Games.G038;

/// <summary>The tycoon's choice. Its mystery comes last, and he takes his time over the card that was chosen.</summary>
public sealed class G038_SlotChooseGame(Node screen, SlotTheme theme, G038_SlotMainGame game) : OptionChoice(screen, theme, game, StyleOf(game.g038gm.soundSystem))
{
    private const float SmokesAfter = 1.45f;

    private readonly G038_GameManager g038gm = game.g038gm;

    protected override IReadOnlyList<FreeOption> Options => [.. Step.Cells.Select(cell => new FreeOption(cell.MaxRound, cell.WildNum, cell.AddRound, cell.AddWildNum))];

    protected override int Chosen => Step.ChooseIdx;

    private Gs.G038WheelGameInfo Step => g038gm.gameData.extraInfo.WheelGameInfo[^1];

    protected override void Send(int option) => G038_Network.SendChooseRequestTs(option);

    protected override void CardOpens()
    {
        g038gm.soundSystem.Play(Sound.G038_G004_SE_OpenVault);
        g038gm.soundSystem.Entry(Sound.G038_SE_Smoking).PlayWithDelay(SmokesAfter);
        World.Tweens.Stretch(Host, new Vector2(1.1f, 1.14f), SmokesAfter / 2).Eased(Ease.InOut).Loops(2, true);
    }

    private static ChoiceStyle StyleOf(G038_SoundSystem sounds) => new()
    {
        Mystery = 4,
        Sky = "sky-match",
        Host = "tycoon-figure",
        Wild = "cash-box",
        ChoosesItselfAfter = 5,
        GamesRoll = 2.5f,
        WildsRollOn = .6f,
        Opens = 2.5f,
        PowerNotice = 3.5f,
        ResultStays = .8f,
        Music = sounds.Entry(G038_SoundSystem.Music.G038_BGM_ChooseFreeGame),
        Rolls = sounds.Entry(Sound.G038_G024_SE_AddSpinAndW1),
        RollStops = sounds.Entry(Sound.G038_G024_SE_AddSpinAndW1Stop),
        Shows = sounds.Entry(Sound.G038_G024_SE_AddSpinAndW1Stop),
        Power = sounds.Entry(Sound.G038_G024_SE_PowerMode),
        Adds = sounds.Entry(Sound.G038_G034_SE_C1_Statistic_Score),
    };
}
