using static Kavora.Games.G002.G002_SoundSystem;

namespace Kavora.Games.G002;

/// <summary>
/// The bowl spills coins that hide jackpots. What each touch reveals is known from the start, so coins turn at once; the touched ones are
/// told to the server one request after another.
/// </summary>
public sealed partial class G002_Special_JpGame : SlotFeature
{
    private const float ComeTime = .3f;

    /// <summary>The jackpot that is won, 0 for MINI; -1 until then.</summary>
    public int iWinSymbol = -1;

    public int iSelectCount;

    /// <summary>Coins that were touched and not sent yet, counted from 1.</summary>
    public List<int> listClickPos = [];

    /// <summary>A request is on its way, or has only just been answered.</summary>
    public bool bWait;

    public EasingTimer etWait;

    public float fWaitSendNextTime = .25f;

    public List<G002_JpCoin> m_vecJpCoin = [];

    private AskingBoard _board = null!;

    /// <summary>The coin of the last pick, or -1.</summary>
    public int m_iFinalSelectCoin { get; set; } = -1;

    public bool m_bJpCoinCanClick { get; set; }

    public static G002_Special_JpGame Instance => SceneSingleton<G002_Special_JpGame>.Instance;

    protected override G002_GameManager Hub => (G002_GameManager)base.Hub;

    protected override G002_GameData Data => Hub.m_G02_GameData;

    protected override Exit Exit => Exit.ShowWin;

    private Gs.QuivanneExtraInfo Info => Data.extraInfo;

    private bool IsLastShown => Hub.m_sprDarkBG.Enabled;

    public void CoinBtnMethod(int iCoinNum)
    {
        if (!m_bJpCoinCanClick || iSelectCount >= Info.JpGames.Symbol.Count)
        {
            return;
        }

        string name = Info.JpGames.Symbol[iSelectCount++];
        listClickPos.Add(iCoinNum + 1);
        if (!bWait)
        {
            SendTouched();
        }

        m_vecJpCoin[iCoinNum].ShowResult(name, true);
        bool isLast = iSelectCount == Info.JpGames.Symbol.Count;
        Hub.soundSys.Play(isLast ? SoundG002.SE_Quivanne_FeatureCoinsB : SoundG002.SE_Quivanne_FeatureCoinsA);
        if (isLast)
        {
            m_iFinalSelectCoin = iCoinNum;
            m_vecJpCoin.ForEach(coin => coin.m_btnObj.Interactable = false);
        }
    }

    /// <summary>A coin has turned over.</summary>
    public void CheckCoinEffect(int iCoinNum)
    {
        foreach (var kind in m_vecJpCoin.Where(coin => coin.m_iObjResult > 0).GroupBy(coin => coin.m_iObjResult).Where(kind => kind.Count() > 1))
        {
            foreach (var coin in kind)
            {
                coin.ShowEffect(true, kind.Key);
            }
        }

        if (iCoinNum >= 0 && iCoinNum == m_iFinalSelectCoin)
        {
            Hub.m_sprDarkBG.Enabled = true;
            iWinSymbol = JackpotNames.IndexOf(Info.JpGames.Symbol[^1]);
            if (iWinSymbol >= 0)
            {
                _sign.Says("match_found", JackpotNames.All[iWinSymbol]);
            }

            SetJpResultSort(m_vecJpCoin[iCoinNum].m_iObjResult);
        }
    }

    protected override void OnCreated()
    {
        SceneSingleton<G002_Special_JpGame>.Enter(this);
        Enabled = false;
    }

    protected override void OnFrame()
    {
        if (bWait && etWait.bIsFinish && Hub.gameNetwork.bReceiveSpinResponse)
        {
            etWait.After(fWaitSendNextTime, SendNext);
        }
    }

    protected override IEnumerator<Wait> Intro()
    {
        Reset();
        yield return Wait.For(Hub.jpPanelAndBowl.FillAndShake(() => Hub.soundSys.Play(SoundG002.SE_Quivanne_BasinFull), Spill));
        PutUp(ComeTime);
        yield return ComeTime;
        Hub.Stage.GoHome();
        yield return Wait.Until(() => m_vecJpCoin[^1].m_btnObj.Interactable);
        AcceptTouches();
    }

    /// <summary>Puts the coins back as they lay; their jackpot may be won already and wait to be collected.</summary>
    protected override void Restore()
    {
        Reset();
        Hub.Stage.GoHome();
        PutUp(0);
        m_vecJpCoin.ForEach(coin => coin.SetCoinRecoverPosition());
        int last = -1;
        var picks = Info.JpGames ?? new();
        foreach (var (at, place) in picks.Pos.Index().Where(pick => pick.Item > 0))
        {
            last = CoinAt(place);
            m_vecJpCoin[last].ShowResultImmediately(picks.Symbol[at]);
            iSelectCount = at + 1;
        }

        if (Data.nextGameType == Gs.EnumGameType.GameJp)
        {
            AcceptTouches();
        }
        else
        {
            Hub.gameJpManager!.Freeze(Info.JpEachPrize);
            m_vecJpCoin.ForEach(coin => coin.m_btnObj.Interactable = false);
            m_iFinalSelectCoin = last;

            // The jackpot is decided, also where the reply no longer tells which coins have won it.
            Hub.m_sprDarkBG.Enabled = true;
        }

        CheckCoinEffect(m_iFinalSelectCoin);
    }

    protected override IEnumerator<Wait> Play()
    {
        yield return Wait.While(() => Data.nextGameType == Gs.EnumGameType.GameJp);
        Data.m_decJpWinNum = ServerNumber.DecimalIn(Info.JpWin) ?? Data.decCollectGameWin;
        yield return Wait.Until(() => IsLastShown);
        yield return 1;
        var others = Info.RemainingJpGames ?? new();
        foreach (var (place, name) in others.Pos.Zip(others.Symbol))
        {
            m_vecJpCoin[CoinAt(place)].ShowResult(name, false);
        }

        yield return 2;
        if (Data.nextGameType == Gs.EnumGameType.GameFree)
        {
            Hub.soundSys.Silence(MusicG002.BGM_Quivanne_Feature);
        }
        else
        {
            Hub.soundSys.Stop(MusicG002.BGM_Quivanne_Feature);
        }
    }

    protected override IEnumerator<Wait> Collect()
    {
        _board.Dress(iWinSymbol).ShowPrize(Data.m_decJpWinNum);
        yield return _board.Answer();
        yield return SendCollect();
        m_bJpCoinCanClick = false;
        yield return .5f;
        yield return Wait.For(Hub.CutScene(() =>
        {
            _board.Close();
            PutAway();
            Hub.RestartJackpots(iWinSymbol < 0 ? [] : [iWinSymbol]);
            iWinSymbol = -1;
        }));
        Enabled = false;
        Hub.m_bJpFinish = Hub.m_bShowJpWin = true;
        Data.decWinNum += Data.m_decJpWinNum;
    }

    private void Reset()
    {
        Hub.m_bJpFinish = bWait = m_bJpCoinCanClick = false;
        m_iFinalSelectCoin = -1;
        iSelectCount = 0;
        listClickPos.Clear();
        _sign.Says("match_hint");
        _roofs.Wake();
        Enabled = true;
    }

    /// <summary>For a place that no coin here has, one that is still closed turns over.</summary>
    private int CoinAt(int place) => place <= m_vecJpCoin.Count ? place - 1 : Math.Max(0, m_vecJpCoin.FindIndex(static coin => coin.m_iObjResult == 0));

    private void SendTouched()
    {
        bWait = true;
        Hub.gameNetwork.SendSpinRequestForJp(listClickPos);
        listClickPos.Clear();
    }

    private void SendNext()
    {
        bWait = false;
        if (listClickPos.Count > 0)
        {
            SendTouched();
        }
    }

    private void Spill()
    {
        Hub.soundSys.Play(SoundG002.SE_Quivanne_SpillMoney);
        foreach (var coin in m_vecJpCoin)
        {
            coin.Init();
            coin.JpCoinFly(Hub.jpPanelAndBowl.BowlPlace);
        }
    }

    /// <summary>Ground and jackpots take the place of reels and bars, and of what stands round the free games.</summary>
    private void PutUp(float time)
    {
        Hub.winSymbolAniSystem.WinSymbolInit();
        Hub.MoveBars(true, time);
        Hub.jpPanelAndBowl.MovePanel(true, time);
        (_ground.Active, _ground.Alpha) = (true, 0);
        World.Tweens.Fade(_ground, 1, time).Eased(Ease.Linear);
    }

    private void AcceptTouches()
    {
        Hub.gameJpManager!.Freeze(Info.JpEachPrize);
        m_bJpCoinCanClick = true;
        Hub.soundSys.KeepPlaying(MusicG002.BGM_Quivanne_Feature);
    }

    private void SetJpResultSort(int kind)
    {
        foreach (var coin in m_vecJpCoin)
        {
            coin.CloseTwoEffect();
            if (coin.m_iObjResult == kind && kind > 0)
            {
                coin.ShowEffect(false, kind);
            }
            else
            {
                coin.Lose();
            }
        }
    }

    private void PutAway()
    {
        Hub.m_sprDarkBG.Enabled = false;
        m_vecJpCoin.ForEach(coin => coin.SetCoinHide());
        _ground.Active = false;
        Hub.MoveBars(false);
        Hub.jpPanelAndBowl.MovePanel(false, 0);
        if (Hub.bInFreeGame)
        {
            Hub.Stage.GoTo(Gs.EnumGameType.GameFree);
        }

        _roofs.Rest();
    }
}
