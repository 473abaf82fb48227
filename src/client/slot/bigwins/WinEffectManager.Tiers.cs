/*
 * Holds the parts of each tier and turns a win type into the set that the show plays. The arrays
 * run from the lowest tier at index 0 to the greatest at 3, and WinEffectBuilder fills them in
 * that order together with the named fields. TakeTiers loads the rates that decide a win's tier
 * and the seconds its number counts. ShowWinEffect, CloseWinEffect and HoldShow then fetch their
 * tier through TierOf.
 */
using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>The parts of the four tiers, as the scene sets them.</summary>
public partial class WinEffectManager
{
    /// <summary>Titles, lights and numbers, from the lowest tier up.</summary>
    public Node[] winPrefabs = [];
    public Node[] lightPrefabs = [];
    public NumberAnimation_UGUI[] winNumAnime = [];

    /// <summary>What moves title, light and number of each tier, if anything does.</summary>
    public WinFeast[] Feasts = [];

    [Scene] public Node m_goWinEffect_Big = null!;
    [Scene] public Node m_goWinEffect_Huge = null!;
    [Scene] public Node m_goWinEffect_Massive = null!;
    [Scene] public Node m_goWinEffect_Apocalyptic = null!;
    [Scene] public EasingScale m_esSpritesGroup_Big = null!;
    [Scene] public EasingScale m_esSpritesGroup_Huge = null!;
    [Scene] public EasingScale m_esSpritesGroup_Massive = null!;
    [Scene] public EasingScale m_esSpritesGroup_Apocalyptic = null!;

    public List<ParticleSystemCtrl> m_vecParticle_Big = [];
    public List<ParticleSystemCtrl> m_vecParticle_Huge = [];
    public List<ParticleSystemCtrl> m_vecParticle_Massive = [];
    public List<ParticleSystemCtrl> m_vecParticle_Apocalyptic = [];

    /// <summary>What a win must be worth for each tier, and how long that counts, by the running machine's level data.</summary>
    internal void TakeTiers()
    {
        // Set ahead of the check, so this rate is renewed even when the lists below are too short.
        m_dWinRate_Small = GameData.Instance.GetFixedMapDataManager().GetMapDataToDecimal(FIXED_KEY.REWARD_BIG_WIN);
        // Missing level data or a missing list fails this match too, and then all four rates and
        // delays stay as they were. Entries past the fourth are ignored.
        if (GameData.Instance.GetGameLevelDataManager().CurrentGameLevelData is not { listShowBigWinOdds.Count: >= 4, listBigWinScrollTime.Count: >= 4 } level)
        {
            World.Log.Warning("the machine's list of big wins is not complete; the overlay keeps its times", this);
            return;
        }

        (m_iWinRate_Big, m_iWinDelay_Big) = (level.listShowBigWinOdds[0], level.listBigWinScrollTime[0]);
        (m_iWinRate_Huge, m_iWinDelay_Huge) = (level.listShowBigWinOdds[1], level.listBigWinScrollTime[1]);
        (m_iWinRate_Massive, m_iWinDelay_Massive) = (level.listShowBigWinOdds[2], level.listBigWinScrollTime[2]);
        (m_iWinRate_Apocalyptic, m_iWinDelay_Apocalyptic) = (level.listShowBigWinOdds[3], level.listBigWinScrollTime[3]);
    }

    /// <summary>
    /// Show keeps its own copy, so a later TakeTiers does not change the seconds of a show that has
    /// been started.
    /// </summary>
    private readonly record struct Tier(
        Node Win, Node Light, NumberAnimation_UGUI Number, WinFeast? Feast, EasingScale Group, List<ParticleSystemCtrl> Particles, int Seconds, SlotCommonAudioSource Voice);

    /// <summary>
    /// Builds the set anew at each call from the current fields. Any other type gives null, on
    /// which the callers skip the tier's steps.
    /// </summary>
    private Tier? TierOf(Gs.EnumBigWinType type) => type switch
    {
        Gs.EnumBigWinType.BigwinBig => New(0, m_esSpritesGroup_Big, m_vecParticle_Big, m_iWinDelay_Big, SlotCommonAudioSource.VO_BigWin),
        Gs.EnumBigWinType.BigwinHuge => New(1, m_esSpritesGroup_Huge, m_vecParticle_Huge, m_iWinDelay_Huge, SlotCommonAudioSource.VO_HugeWin),
        Gs.EnumBigWinType.BigwinMassive => New(2, m_esSpritesGroup_Massive, m_vecParticle_Massive, m_iWinDelay_Massive, SlotCommonAudioSource.VO_MassiveWin),
        Gs.EnumBigWinType.BigwinApocalyptic => New(
            3, m_esSpritesGroup_Apocalyptic, m_vecParticle_Apocalyptic, m_iWinDelay_Apocalyptic, SlotCommonAudioSource.VO_ApocalypticWin),
        _ => null,
    };

    /// <summary>
    /// Feasts may be empty or short, which leaves the tier without one; the other three arrays must
    /// reach this index, or the access throws.
    /// </summary>
    private Tier New(int tier, EasingScale group, List<ParticleSystemCtrl> particles, int seconds, SlotCommonAudioSource voice) =>
        new(winPrefabs[tier], lightPrefabs[tier], winNumAnime[tier], Feasts.ElementAtOrDefault(tier), group, particles, seconds, voice);
}
