/*
 * Shows one day's chest by its status and plays its opening. SetData stores what the reward panel
 * will need and passes the status on to SetStatus, which resets everything before it shows one of
 * the three figures. Open starts WaitOpen, which waits for a reward panel still on show, plays the
 * opening clip and then waits for its end. OnChestOpenAniEnd hears that end, hands the coins to
 * mCongratulations and lets WaitOpen finish.
 */
namespace Kavora.Client;

/// <summary>One day's chest of the one-time offer.</summary>
public partial class Chest : Component
{
    /// <summary>The status of a chest whose coins the player has.</summary>
    public const uint Collected = 3;

    private const string FirstRank = "A";
    private const float OpenDelay = 1;
    private const float SoundDelay = .2f;

    /// <summary>The chest's rank, which ends the names of its animations.</summary>
    public string rank = FirstRank;
    [Scene] public Node closed = null!;
    [Scene] public Node opened = null!;
    [Scene] public Figure skeletonGraphic = null!;
    public Congratulations? mCongratulations;
    public OneTimeOfferSounds? mSoundSystem;
    public string mShopEventID = "";
    public uint mDays;
    public string mCoins = "";

    /// <summary>
    /// The running opening clip, kept so that ResetA can take the handler off it; null once the
    /// chest has been reset.
    /// </summary>
    private FigureEntry? _entry;
    private StepTask? _collectCoroutine;
    private bool _openAniEnd;

    /// <summary>The chest's lid is moving, or the chest waits for that.</summary>
    public bool IsOpening => _collectCoroutine is { Done: false };

    public void SetData(Ts.OneTimeOffer? chest, bool isEnable)
    {
        // Without a chest the earlier id, day and coins stay, and the status counts as 0.
        if (chest is not null)
        {
            (mShopEventID, mDays, mCoins) = (chest.OneTimeOfferID, chest.Days, chest.Coins);
        }

        SetStatus(chest?.Status ?? 0, isEnable);
    }

    public void SetStatus(uint status, bool isEnable)
    {
        ResetA();
        switch (status)
        {
            // Before the offer is enabled the first chest moves like one of status 1 or 2. With
            // status 0, another rank, or rank "A" in an enabled offer, goes on to the closed
            // figure below.
            case 0 when !isEnable && rank == FirstRank:
            case 1:
            case 2:
                skeletonGraphic.Node.Active = true;
                skeletonGraphic.Play("Loop_" + rank, true);
                break;
            case 0:
                closed.Active = true;
                break;
            case Collected:
                opened.Active = true;
                break;
            default:
                World.Log.Error("[OneTimeOffer] Pb OneTimeOffer Status Error", this);
                closed.Active = true;
                break;
        }
    }

    public void Open() => _collectCoroutine = Run(WaitOpen());

    private void ResetA()
    {
        if (_entry is not null)
        {
            // Taken off before the figure goes to rest, so that an opening cut short cannot bring
            // up the reward panel.
            _entry.End -= OnChestOpenAniEnd;
            _entry = null;
        }

        _collectCoroutine?.Stop();
        _collectCoroutine = null;
        skeletonGraphic.ToRest();
        skeletonGraphic.Node.Active = closed.Active = opened.Active = false;
    }

    private IEnumerator<Wait> WaitOpen()
    {
        // The panel of another chest may still be open, and both use the same one. A destroyed
        // panel does not hold up the opening.
        yield return Wait.While(() => mCongratulations is { Destroyed: false, IsOn: true });
        yield return OpenDelay;
        closed.Active = false;
        _openAniEnd = false;
        _entry = skeletonGraphic.Play("Active_" + rank);
        Run(PlaySound(SoundDelay, OneTimeOfferPopupWindow.Sound.Open));
        skeletonGraphic.Queue("Active_Loop_" + rank, true);
        _entry.End += OnChestOpenAniEnd;
        yield return Wait.Until(() => _openAniEnd);
        // IsOpening turns false here, once the clip has ended and the reward is shown.
        _collectCoroutine = null;
    }

    private IEnumerator<Wait> PlaySound(float seconds, OneTimeOfferPopupWindow.Sound sound)
    {
        yield return seconds;
        if (mSoundSystem.Exists())
        {
            mSoundSystem.PLay(sound);
        }
    }

    private void OnChestOpenAniEnd(FigureEntry entry)
    {
        entry.End -= OnChestOpenAniEnd;
        if (_entry is not null && mCongratulations.Exists())
        {
            _openAniEnd = true;
            // The data must be there before Show, which reads the day and, by enabling the panel,
            // the coins.
            mCongratulations.SetData(mShopEventID, mDays, mCoins);
            mCongratulations.Show();
        }
    }
}
