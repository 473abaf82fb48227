using Music = Kavora.Games.G030.G030_SoundSystem.Music;
using Sound = Kavora.Games.G030.G030_SoundSystem.Sound;

namespace Kavora.Games.G030;

/// <summary>What sets the three kinds of free games apart.</summary>
/// <param name="Sets">The counts of reel sets from the start on; <paramref name="Pots"/> leads from each to the next.</param>
internal sealed record FreeKind(Gs.EnumGameType Game, BoardDress Dress, string Title, string Sky, int[] Sets, int[] Pots)
{
    public static readonly FreeKind[] All =
    [
        new(Gs.EnumGameType.GameFree, BoardDress.Free, "slot_free_games", "sky-free", [1, 2, 3, 4, 6, 9], [4, 12, 22, 35, 50]),
        new(Gs.EnumGameType.GameMega, BoardDress.Mega, "g030_mega", "sky-mega", [2, 3, 4, 6, 9], [4, 12, 22, 35]),
        new(Gs.EnumGameType.GameSuperfree, BoardDress.Super, "g030_super", "sky-super", [4, 6, 9], [4, 12]),
    ];

    public bool IsPlain => Game == Gs.EnumGameType.GameFree;

    public Music Music => IsPlain ? Music.G030_BGM_FreeGames : Music.G030_BGM_MegaBonus;

    public Sound Intro => IsPlain ? Sound.G030_LSE_FreeGamesIntro : Sound.G030_LSE_MegaBonusIntro;

    public Sound Result => IsPlain ? Sound.G030_LSE_FreeGamesResult : Sound.G030_LSE_MegaBonusResult;

    public Sound Passage => IsPlain ? Sound.G030_SE_FreeGamesCutSence : Sound.G030_SE_ClassicCutSence;
}
