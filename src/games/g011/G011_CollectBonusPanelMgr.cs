/*
 * Runs the village panel: opening, closing, turning pages, the points hint and the purchase of a
 * house. Opening goes from ShowPageInState through ShowPage and SetPanelInfo to Zoom. A purchase
 * raises goCover, sends a spin request and waits in WaitBuyHouseResponse, which shows the house
 * and then pays coins or leaves for a feature. Totals wait in qFootMark until UpdateFootMark shows
 * them one at a time, so the count on screen can lag behind the record in Info.
 */
using System.Numerics;
using Google.Protobuf.Collections;
using static Pb.GsProtocol.G011HousePageInfo.Types;
using Sound = Kavora.Games.G011.G011_SoundSystem.Sound;

namespace Kavora.Games.G011;

/// <summary>The village, where points buy houses, and the count of those points, which waits for the paws that are on their way.</summary>
public sealed partial class G011_CollectBonusPanelMgr : Component
{
    private const float MoveTime = .3f;
    private static readonly Color Resting = Color.Hex(0x6A6490);

    public readonly List<G011_CollectBonusPageCtrl> listBonusPageCtrl = [];
    /// <summary>
    /// Holds whole totals, not gains: with 120 on show, gains of 5 and then 3 wait here as 125 and
    /// 128.
    /// </summary>
    public readonly Queue<int> qFootMark = new();
    public G011_GameManager g011gm;
    public Node rtCollectBonusGroupRoot;
    public Node rtPageMoveParent;
    public Node goAllOpenEft;

    /// <summary>Keeps touches away while a purchase is under way.</summary>
    public Node goCover;
    public List<Image> listPagePoint;
    public Label txtFootMarkNum;
    public Button btnHouse_Base;
    public Button btn_LeftArrow;
    public Button btn_RightArrow;
    public Button btn_Close;
    public int iCurrentPage;
    public int iFootMarkNum;
    /// <summary>
    /// True only once the hint has fully faded in, which is when a press may hide it again.
    /// </summary>
    public bool bIsShowingMarkHint;

    private readonly Node _shown;
    private readonly Node _pointHint;
    private Tween? _turning;

    public bool IsOpen => _shown.Active;

    /// <summary>
    /// Read through gameData on each use, as a reply can bring another record.
    /// </summary>
    private Gs.G011HousePageInfo Info => g011gm.gameData.Houses;

    private BarBottomGame Bar => g011gm.barBottomGame;

    public void SetPanelInfo()
    {
        ShowCount(Info.PlayerOwnPoints);
        // Goes only as far as the record tells; with an empty record the pages stay as they are.
        foreach (var (i, page) in listBonusPageCtrl.Take(Info.PageLocker.Count).Index())
        {
            if (Info.PageLocker[i])
            {
                page.SetPageLock();
            }
            else
            {
                page.SetPageInfo(HousesOf(i));
                g011gm.soundSystem.Play(Sound.G011_SE_DenmoorCollections_Reward);
            }
        }

        ShowPrices();
    }

    /// <summary>Opens the last page that is not locked; once all are finished, that of the last purchase.</summary>
    public void ShowPageInState(bool bCanNotClose)
    {
        // Counts the open pages before the first locked one: false, false, true, true gives 2.
        int open = Info.PageLocker.TakeWhile(isLocked => !isLocked).Count();
        bool isAnyLocked = open < Info.PageLocker.Count;
        Bar.DisableSpinButton();
        // Open pages and TargetPage count from 1 and ShowPage from 0, hence the - 1; two open
        // pages give index 1. Max turns a 0, from an empty record or a missing purchase, into the
        // first page.
        ShowPage(Math.Max(1, Info.IsAllPageUnlocked && !isAnyLocked ? Info.PlayerInputInfo?.TargetPage ?? 0 : open) - 1, bCanNotClose);
    }

    public void ShowPage(int iPage, bool bCanNotClose)
    {
        // A fade-in still running would set bIsShowingMarkHint on completion, after the reset
        // below.
        World.Tweens.Kill(_pointHint);
        btnHouse_Base.Interactable = btn_Close.Interactable = _pointHint.Active = bIsShowingMarkHint = false;
        listBonusPageCtrl.ForEach(page => page.listItemCtrl.ForEach(house => house.HintInit()));
        SetPanelInfo();
        _shown.Active = true;
        goCover.Active = bCanNotClose;
        iCurrentPage = iPage;
        // Jumps to the page without a tween. The width is read now because the window's size
        // differs between the two forms.
        rtPageMoveParent.X = -iPage * _window.Size.X;
        CheckArrowBtn();
        (_dark.Alpha, rtCollectBonusGroupRoot.Stretch) = (0, Vector2.Zero);
        // The close button comes back only after the zoom, and not at all when the panel must stay
        // open.
        Zoom(1, () => btn_Close.Interactable = !bCanNotClose);
    }

    /// <summary>
    /// Unlike Btn_Close, this leaves the house button and the spin button off. IsOpen turns false
    /// only when the zoom has ended.
    /// </summary>
    public void CloseCollectBonusPanel() => Zoom(0, () => _shown.Active = false);

    public void CheckArrowBtn()
    {
        btn_LeftArrow.Interactable = iCurrentPage > 0;
        btn_RightArrow.Interactable = iCurrentPage < listBonusPageCtrl.Count - 1;
        foreach (var (i, point) in listPagePoint.Index())
        {
            point.Color = i == iCurrentPage ? Color.White : Resting;
        }
    }

    public void Btn_ShowCollectBonusGroupRoot()
    {
        g011gm.PressSound();
        ShowPageInState(false);
    }

    public void Btn_Close()
    {
        g011gm.PressSound();
        btn_Close.Interactable = false;
        // Keeps houses from being pressed while the panel shrinks; the next ShowPage sets the
        // cover anew.
        goCover.Active = true;
        Zoom(0, () =>
        {
            (_shown.Active, btnHouse_Base.Interactable) = (false, true);
            Bar.EnableSpinButton();
        });
    }

    public void Btn_LeftArrow() => Turn(-1);

    public void Btn_RightArrow() => Turn(1);

    public void Btn_FootMarkGroupHint()
    {
        g011gm.PressSound();
        // A press during either fade does nothing but sound: the hint is active then, but
        // bIsShowingMarkHint is still or already false.
        if (!_pointHint.Active)
        {
            (_pointHint.Active, _pointHint.Alpha) = (true, 0);
            World.Tweens.Fade(_pointHint, 1, MoveTime).OnComplete(() => bIsShowingMarkHint = true);
        }
        else if (bIsShowingMarkHint)
        {
            bIsShowingMarkHint = false;
            World.Tweens.Fade(_pointHint, 0, MoveTime).OnComplete(() => _pointHint.Active = false);
        }
    }

    /// <summary>Pages and houses count from 1.</summary>
    public void BtnMethodForBuyHouse(int iPage, int iHouse)
    {
        var house = listBonusPageCtrl[iPage - 1].listItemCtrl[iHouse - 1];
        // Compares with the record's points, not with the count on show; having exactly the price
        // is enough.
        if (Info.PlayerOwnPoints < house.iNeedFootMarkPoint)
        {
            house.ShowHint();
            return;
        }

        g011gm.winSymbolAniSystem.WinSymbolInit();
        Bar.CloseMaxBetRemind();
        // Goes up before the request leaves, so that a second press cannot send another purchase.
        goCover.Active = true;
        house.ShowOpenEft();
        g011gm.soundSystem.Play(Sound.G011_SE_RevealPalace);
        g011gm.gameNetwork.SendSpinRequestForBuyHouse(Bar.m_iBetRangeUse, iPage, iHouse);
        Run(WaitBuyHouseResponse());
    }

    /// <summary>A total that is the one before needs no turn.</summary>
    public void SetFootMarkQueue(int iFootMark)
    {
        // Compares with the last total in the queue, or with the one on show if the queue is
        // empty. With 125 waiting, another 125 is dropped and 128 is added.
        if (iFootMark != qFootMark.LastOrDefault(iFootMarkNum))
        {
            qFootMark.Enqueue(iFootMark);
        }
    }

    /// <summary>Shows the total that is next in turn.</summary>
    public void UpdateFootMark()
    {
        if (qFootMark.TryDequeue(out int points))
        {
            ShowCount(points);
        }
        else
        {
            // An empty queue leaves the count as it was; the log only says that nothing was in it.
            World.Log.Error("錯誤，Queue無內容，qFootMark.Count == 0", this);
        }
    }

    public void PlayBaseHouseMarkIn() => TakeIn(g011gm.green.House);

    public void PlayMapHouseMarkIn() => TakeIn(g011gm.mapGame.House);

    private void TakeIn(HouseSign house)
    {
        UpdateFootMark();
        house.Hop();
        g011gm.soundSystem.Play(Sound.G011_SE_DenmoorBonusCollectPaws);
    }

    private IEnumerator<Wait> WaitBuyHouseResponse()
    {
        yield return Wait.Until(() => g011gm.gameNetwork.bReceiveSpinResponse);
        // Takes one total from the queue, so the one after the purchase has to be queued by now.
        UpdateFootMark();
        // The reply counts from 1 and the lists from 0: page 2, house 3 becomes [1][2].
        var (page, number) = (Info.PlayerInputInfo.TargetPage - 1, Info.PlayerInputInfo.OpenHouse - 1);
        var house = HousesOf(page)[number];
        listBonusPageCtrl[page].listItemCtrl[number].SetHouseInfo(house, true);
        ShowPrices();
        g011gm.soundSystem.Play(Sound.G011_SE_DenmoorCollections_Reward);
        yield return MoveTime;
        bool holdsCoins = house.Status == EnumHouseGridStatus.HouseOpenCoins;
        yield return Wait.For(holdsCoins ? Pay(ServerNumber.Decimal(house.Coins)) : LeaveForFeature());
        var game = FeatureMainGame.Of(Node);
        // After coins with the base game next, the panel stays open for another purchase. If a
        // feature follows, even after coins, the cover stays up and the main game takes over.
        if (holdsCoins && g011gm.gameData.nextGameType == Gs.EnumGameType.GameBase)
        {
            game.ReleaseBar();
            goCover.Active = false;
        }
        else
        {
            game.TakeBack(Exit.CheckState);
        }
    }

    private IEnumerator<Wait> Pay(decimal coins)
    {
        Bar.SetWinImmediately(coins);
        g011gm.barTopGame.AddUserMoneyAnimation(coins, 1);
        LockForFeature();
        yield return .5f;
    }

    private IEnumerator<Wait> LeaveForFeature()
    {
        LockForFeature();
        yield return 1;
        CloseCollectBonusPanel();
        // Waits for the closing zoom, so the flag below is set only once the panel is gone. It
        // makes LargeWinBet go by the average bet, if there is one above zero.
        yield return Wait.While(() => IsOpen);
        g011gm.bFromHouse = true;
    }

    private void LockForFeature()
    {
        if (g011gm.gameData.nextGameType != Gs.EnumGameType.GameBase)
        {
            Bar.SetBtnState(SpinBtnState.Disable);
        }
    }

    /// <summary>Each purchase can change what the next house takes.</summary>
    private void ShowPrices()
    {
        // Zip ends with the shorter list, so pages without a price keep what they show.
        foreach (var (page, price) in listBonusPageCtrl.Zip(Info.PageCostPoints))
        {
            page.SetPageNeedPoint(price);
            page.PageCheckFootMarkNum(Info.PlayerOwnPoints);
        }
    }

    /// <summary>
    /// Takes 0 to 3; any other index throws.
    /// </summary>
    private RepeatedField<HouseInfo> HousesOf(int page) => new[] { Info.Page01, Info.Page02, Info.Page03, Info.Page04 }[page];

    private void ShowCount(int points)
    {
        // Sets the number and its three labels together. The signs of green and mapGame must exist
        // before the first call.
        iFootMarkNum = points;
        txtFootMarkNum.Set(points);
        g011gm.green.House.Count.Set(points);
        g011gm.mapGame.House.Count.Set(points);
    }

    private void Turn(int pages)
    {
        // A press during a turn is dropped, without sound.
        if (_turning is { IsActive: true })
        {
            return;
        }

        g011gm.PressSound();
        // There is no range check here: the arrows are off at the ends, and the test above covers
        // the time until CheckArrowBtn has run for the new page.
        iCurrentPage += pages;
        _turning = World.Tweens.Move(rtPageMoveParent, new Vector2(-iCurrentPage * _window.Size.X, 0), MoveTime).OnComplete(CheckArrowBtn);
    }

    private void Zoom(float to, Action done)
    {
        World.Tweens.Fade(_dark, to, MoveTime);
        // Opening (1) overshoots a little and closing (0) does not. The fade takes equally long,
        // so done runs when both are through.
        World.Tweens.Stretch(rtCollectBonusGroupRoot, new Vector2(to), MoveTime).Eased(to > 0 ? Ease.OutBack : Ease.In).OnComplete(done);
    }
}
