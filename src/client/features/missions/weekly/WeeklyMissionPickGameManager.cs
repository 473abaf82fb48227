/*
 * Runs the pick game from the closed gifts to the collect button. A press reaches Pick, which
 * locks the choice, shades the other gifts and sends the request through Ask. The answer comes
 * back to Show, which fills the prize cards and plays the opening; ResponseCheck waits for that
 * clip and then lets ShowPrizes swap gifts for prizes. _onClickNum ties these steps together, and
 * DataInit sets the game back to its start.
 */
namespace Kavora.Client;

/// <summary>The week's middle reward: three closed gifts, of which the player opens one.</summary>
public sealed partial class WeeklyMissionPickGameManager : WeeklyMissionGame
{
    private const string Idle = "01";
    private const string Opening = "02";

    /// <summary>Shown while the player chooses.</summary>
    public Node TextSceneObject;

    /// <summary>Shown with the prizes.</summary>
    public Node TextGameCompleteObject;
    public Node[] GameBoxObject;
    public WeeklyMissionPickGameItem[] m_WeeklyMissionPickGameItem;
    public Node CollectButtonObject;
    public Button[] m_OnPickClick;
    public SkeletonAnimationCtrl[] m_SkeletAnimationList;
    public Node m_EndShow;

    /// <summary>
    /// Set by the first press; only DataInit clears it.
    /// </summary>
    private bool _isClick;
    private int _onClickNum;

    /// <summary>
    /// Makes MarkCollected complete the week's middle state and goes out with the request as Final.
    /// </summary>
    protected override bool IsFinal => false;

    protected override int CoinOrder => 3010;

    protected override ClientErrorModuleEnum ErrorModule => ClientErrorModuleEnum.WeeklyMissionPickGameManagerError;

    public void DataInit()
    {
        ShowPrizes(false);
        foreach (var box in m_SkeletAnimationList)
        {
            box.Play(Idle, true);
            box.Color = Color.White;
        }

        foreach (var plinth in _plinths)
        {
            plinth.Color = Color.White;
        }

        _isClick = false;
    }

    public void OnBox1Click() => Pick(0);

    public void OnBox2Click() => Pick(1);

    public void OnBox3Click() => Pick(2);

    /// <summary>
    /// The choice goes to the server counted from zero.
    /// </summary>
    public void SendWeeklyMissionCollectRequest(int num)
    {
        Panel?.SoundBoxPickPlay();
        Ask(num);
    }

    /// <summary>
    /// The base class has set reward_coins and _hasPrize before this call, so Settle can still take
    /// the prize if this throws.
    /// </summary>
    protected override void Show(Ts.WeeklyMissionCollectResponse reply, Ts.Reward prize)
    {
        if (reply.Rewards.Count < GameBoxObject.Length)
        {
            // The prize is paid when the panel closes.
            throw new InvalidDataException($"{reply.Rewards.Count} prizes for {GameBoxObject.Length} gifts");
        }

        // The won prize goes under the chosen gift, wherever it stands in the list. With rewards
        // A, B, C, Hit 2 and gift 0 chosen, gift 0 shows C, and gifts 1 and 2 show A and B.
        var others = new Queue<Ts.Reward>(reply.Rewards.Where((_, index) => index != reply.Hit));
        for (int box = 0; box < m_WeeklyMissionPickGameItem.Length; box++)
        {
            if (box == _onClickNum)
            {
                m_WeeklyMissionPickGameItem[box].DataInit(prize, true);
            }
            else if (others.TryDequeue(out var other))
            {
                m_WeeklyMissionPickGameItem[box].DataInit(other, false);
            }

            m_SkeletAnimationList[box].Stop();
        }

        m_SkeletAnimationList[_onClickNum].Play(Opening, false);
        Run(ResponseCheck());
    }

    /// <summary>
    /// Handlers are bound by fixed index, so a fourth gift would need one of its own here.
    /// </summary>
    protected override void OnCreated()
    {
        m_OnPickClick[0].AddClick(OnBox1Click);
        m_OnPickClick[1].AddClick(OnBox2Click);
        m_OnPickClick[2].AddClick(OnBox3Click);
        m_OnCollectButtonClick.AddClick(OnCollectClik);
    }

    private void Pick(int box)
    {
        if (!_isClick)
        {
            // Locked before the request goes out: a second press would otherwise change
            // _onClickNum while Show still needs it.
            _isClick = true;
            _onClickNum = box;
            LightUp(box);
            SendWeeklyMissionCollectRequest(box);
        }
    }

    /// <summary>The chosen gift stands out, however late the server answers.</summary>
    private void LightUp(int chosen)
    {
        for (int box = 0; box < GameBoxObject.Length; box++)
        {
            m_SkeletAnimationList[box].Color = _plinths[box].Color = box == chosen ? Color.White : WeeklyStage.Shade;
        }
    }

    private IEnumerator<Wait> ResponseCheck()
    {
        // Hiding the gift sooner would cut its opening short.
        yield return m_SkeletAnimationList[_onClickNum].skeletonAnimation!.SecondsOf(Opening);
        Panel?.SoundHoorayPlay();
        ShowPrizes(true);
    }

    /// <summary>
    /// Sets each node in both directions, so DataInit can also bring back a game that has been
    /// played to its end.
    /// </summary>
    private void ShowPrizes(bool isOver)
    {
        for (int box = 0; box < GameBoxObject.Length; box++)
        {
            GameBoxObject[box].Active = !isOver;
            _lights[box].Active = isOver && box == _onClickNum;
            m_WeeklyMissionPickGameItem[box].Node.Active = isOver;
        }

        TextSceneObject.Active = _lamp.Active = !isOver;
        TextGameCompleteObject.Active = CollectButtonObject.Active = m_EndShow.Active = isOver;
    }
}
