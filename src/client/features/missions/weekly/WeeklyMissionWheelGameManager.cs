/*
 * Asks the server for the week's last prize and plays out the answer: a press animation, a reel
 * that stops on the drawn prize, then the result. DataInit wires the buttons and clears the state,
 * and the start button sends the request through Ask. Show takes the reply, works out the prize's
 * type and stop slot and fills in the result while m_CollectObject is still hidden. SpinShowEnd
 * meanwhile waits out the press and starts the reel, and SlotCheck lights the slot and uncovers
 * the result. _getRewardType steers each of these steps, so it must be set before they read it.
 */
using System.Globalization;

namespace Kavora.Client;

/// <summary>The week's final reward: a reel of prizes that runs down and stops on what the server has drawn.</summary>
public sealed partial class WeeklyMissionWheelGameManager : WeeklyMissionGame
{
    private const string Waiting = "wait";
    /// <summary>
    /// Used as an animation name by both Play and SecondsOf, so the wait in SpinShowEnd lasts as
    /// long as the clip; its spelling has to match the skeleton's.
    /// </summary>
    private const string Pressed = "Prees";
    /// <summary>
    /// The two games have fixed stops, indexes into _slotItemList, while coin packs are looked up
    /// by m_Type. A change in the order of the reel must be carried over to these numbers.
    /// </summary>
    private const int TrinomenSlot = 2;
    private const int BallSlot = 7;

    /// <summary>Packs of coins: what they would cost, and how they look.</summary>
    private static readonly (string Worth, string Picture)[] Packs =
    [
        ("4.99", "treasure/sack"),
        ("9.99", "treasure/barrel"),
        ("19.99", "treasure/cart"),
        ("49.99", "treasure/safe"),
        ("99.99", TreasureKit.Greatest),
    ];

    public Button m_OnStartButtonClick;
    public Button m_OnPlayButtonClick;

    /// <summary>The result, and its two forms.</summary>
    public Node m_CollectObject;
    public Node m_GetCoinObject;
    public Node m_GetNotCoinsObject;
    public Label m_WorthText;
    public Label m_Text;

    /// <summary>A picture for each worth.</summary>
    public Node[] m_CoinRewardList;

    /// <summary>The ball game, then the wheels.</summary>
    public Image[] m_NotCoinIcon;
    public SkeletonAnimationCtrl m_SpinSkeletonAnimation;
    public Node m_Ribbon;
    public Node m_Marquee;

    private ENUM_TYPE _getRewardType;
    /// <summary>
    /// Set by the first press and not cleared by DataInit; while it is set, further presses send no
    /// request.
    /// </summary>
    private bool _isSendClick;

    public enum ENUM_TYPE
    {
        COIN = 0,
        JPBALL = 1,
        TRINOMEN = 2,
        ERROR = 3,
    }

    protected override bool IsFinal => true;

    protected override int CoinOrder => 3015;

    protected override ClientErrorModuleEnum ErrorModule => ClientErrorModuleEnum.WeeklyMissionWheelGameManagerError;

    public void DataInit()
    {
        m_OnStartButtonClick.AddClick(SendWeeklyMissionCollectRequest);
        m_OnCollectButtonClick.AddClick(OnCollectClik);
        m_OnPlayButtonClick.AddClick(OnPlayClick);
        // The result stays hidden until SlotCheck, although ResponseCheck fills it in as soon as
        // the reply is there.
        m_GetCoinObject.Active = m_GetNotCoinsObject.Active = m_CollectObject.Active = false;
        _nowSlotPlaying = ENUM_SLOT_PLAYING.READY;
        _speedMaxTime = 0;
        SlotInit();
        _isPlaying = _isSeatRemake = _isReakeReady = false;
        m_SpinSkeletonAnimation.Show();
        m_SpinSkeletonAnimation.Play(Waiting, true);
        m_Ribbon.Active = m_Marquee.Active = false;
    }

    public void SendWeeklyMissionCollectRequest()
    {
        if (!_isSendClick)
        {
            _isSendClick = true;
            _nowSlotPlaying = ENUM_SLOT_PLAYING.START;
            Ask(0);
        }
    }

    public void OnPlayClick()
    {
        // Keep marks a won game before the panel closes, because the closing is what opens that
        // game. If TakePrize refuses, the panel stays open.
        if (TakePrize())
        {
            Keep();
            Panel?.OnCloseButtonPress();
        }
    }

    public static ENUM_TYPE GetEnumType(string name) => name switch
    {
        "coin_pack" => ENUM_TYPE.COIN,
        "jpball_premium" => ENUM_TYPE.JPBALL,
        "trinomen_premium" => ENUM_TYPE.TRINOMEN,
        _ => ENUM_TYPE.ERROR,
    };

    /// <summary>
    /// Compares the worth as text: "19.99" gives 2, while a text that is in no pack, such as "20",
    /// gives -1, which is raised to 0 and so picks the first pack.
    /// </summary>
    public static int CoinRewardNumCheck(string name) => Math.Max(0, Array.FindIndex(Packs, pack => pack.Worth == name));

    protected override void Show(Ts.WeeklyMissionCollectResponse reply, Ts.Reward prize)
    {
        m_SpinSkeletonAnimation.Play(Pressed, false);
        Panel?.SoundTriggerSPINPlay();
        // Started before the type is checked, so the reel runs for an unknown prize, too;
        // SlotCheck then ends without a result.
        Run(SpinShowEnd());
        _getRewardType = GetEnumType(prize.Type);
        if (_getRewardType == ENUM_TYPE.ERROR)
        {
            World.Log.Error("Weekly Mission Collect Respons Type Is Error", this);
            return;
        }

        var manager = GameManager.Instance!;
        // Clones keep the manager's data apart from the reply. A prize without such data leaves
        // the manager's earlier value in place.
        manager.m_WheelGetFreeCoin = prize.FreeCoin?.Clone() ?? manager.m_WheelGetFreeCoin;
        manager.m_WeeklyMissionTrinomenData = prize.Trinomen?.Clone() ?? manager.m_WeeklyMissionTrinomenData;
        // Reads _getRewardType, so it has to come after the assignment above.
        StopSeatCheck(prize.Worth);
        ResponseCheck(prize);
    }

    /// <summary>Keeps a game that was won; it opens when the panel closes.</summary>
    protected override void Keep()
    {
        switch (_getRewardType)
        {
            case ENUM_TYPE.JPBALL:
                GameManager.Instance!.IsFreeJackBallGame = true;
                break;
            case ENUM_TYPE.TRINOMEN:
                GameManager.Instance!.IsTrinomenGame = true;
                break;
            default:
                base.Keep();
                break;
        }
    }

    private void StopSeatCheck(string name)
    {
        if (_getRewardType != ENUM_TYPE.COIN)
        {
            _stopNum = _getRewardType == ENUM_TYPE.TRINOMEN ? TrinomenSlot : BallSlot;
            return;
        }

        // A pack may lie on several slots. If slots 1 and 5 carry the worth, the list is [1, 5]
        // and chance picks one of them; if none does, _stopNum keeps its value.
        int[] matching = [.. Enumerable.Range(0, _slotItemList.Count).Where(slot => _slotItemList[slot].m_Type == name)];
        if (matching.Length > 0)
        {
            _stopNum = matching[World.Random.Range(0, matching.Length)];
        }
    }

    private void ResponseCheck(Ts.Reward reward)
    {
        bool isCoins = _getRewardType == ENUM_TYPE.COIN;
        m_GetCoinObject.Active = isCoins;
        m_GetNotCoinsObject.Active = !isCoins;
        m_NotCoinIcon[0].Node.Active = _getRewardType == ENUM_TYPE.JPBALL;
        m_NotCoinIcon[1].Node.Active = _getRewardType == ENUM_TYPE.TRINOMEN;
        int pack = CoinRewardNumCheck(reward.Worth);
        // Switches every picture, so one from an earlier call cannot stay on. For "19.99" just
        // index 2 is lit; for a game none is.
        for (int i = 0; i < m_CoinRewardList.Length; i++)
        {
            m_CoinRewardList[i].Active = isCoins && i == pack;
        }

        m_Text.Says(isCoins ? "mission_won_coins" : "mission_won_game");
        // Games show their title, coins their amount with commas whatever the device's language:
        // 1234567 becomes "1,234,567".
        _prize.Text = _getRewardType switch
        {
            ENUM_TYPE.TRINOMEN => Wording.Of("wheels_premium_title"),
            ENUM_TYPE.JPBALL => Wording.Of("balls_premium_title"),
            _ => reward_coins.ToString("N0", CultureInfo.InvariantCulture),
        };
        m_WorthText.Text = reward.Worth;
    }

    private IEnumerator<Wait> SpinShowEnd()
    {
        // The skeleton may be hidden only after its press clip has run its full length; the reel
        // starts in the same step.
        yield return m_SpinSkeletonAnimation.skeletonAnimation!.SecondsOf(Pressed);
        Panel?.SoundSlotSpinPlay();
        _isPlaying = true;
        _nowSlotPlaying = ENUM_SLOT_PLAYING.START;
        m_SpinSkeletonAnimation.Hide();
        Run(SlotPlaying());
    }

    private IEnumerator<Wait> SlotCheck()
    {
        m_Marquee.Active = true;
        Panel?.SoundSlotStopPlay();
        if (_getRewardType == ENUM_TYPE.ERROR)
        {
            // What this client does not know it cannot show. The close button leads on.
            yield break;
        }

        // _stopNum must be a valid index here. The slot is lit first and stays in view for a
        // moment before the result covers the scene.
        _shine.Active = _slotItemList[_stopNum].m_Lit.Active = true;
        yield return 2;
        Panel?.SoundRewardUIPlay();
        m_CollectObject.Active = true;
        Panel?.SoundHoorayPlay();
        m_Ribbon.Active = true;
    }
}
