/*
 * Runs a game from the press of a button to the collected sum. A free game asks the server, a
 * bought one already has its reply on the way, and a won one takes a stored result; all three meet
 * in WaitShowPanel. ReceiveJpBall and Take store the result and set _hasReply, which that routine
 * waits for. ShowSum then opens the panel, and WaitCoinCollectPanel either leaves or turns the
 * machine into the premium offer. _isPurchase chooses the branch at each of these points.
 */
namespace Kavora.Client;

/// <summary>One game: the balls roll, the server names the one that falls, its coins are shown.</summary>
public sealed partial class VivedadAzuvFreeCoin
{
    /// <summary>
    /// The shortest roll, not a fixed one: a reply after 1 second still waits until 3, and one
    /// after 5 seconds stops the balls at 5.
    /// </summary>
    private const float RollingSeconds = 3;

    /// <summary>Seconds until the machine can change its dress unseen.</summary>
    private const float DarkSeconds = 1;

    public void Btn_Play()
    {
        btnPlay.Node.Active = false;
        // Only a free game can be found not ready; a bought one has been paid for and skips the
        // check.
        if (!_isPurchase && !FreeCoinRequest.IsReady(Free))
        {
            Btn_YouDontWantMiss_Close();
            return;
        }

        BeginRolling();
        if (_isPurchase)
        {
            Run(WaitShowPanel());
            return;
        }

        // The listener must be in place before the request goes out, so that no reply finds nobody
        // waiting.
        FreeCoinRequest.Listen(ReceiveJpBall);
        FreeCoinRequest.Send(Free, null);
    }

    /// <summary>Plays the game that was won elsewhere; its result came with it.</summary>
    public void FreeBtn_Play()
    {
        if (Manager is not { Destroyed: false } manager)
        {
            return;
        }

        manager.IsFreeJackBallGame = false;
        if (manager.m_WheelGetFreeCoin is not { } won)
        {
            // The prize came without it.
            Btn_YouDontWantMiss_Close();
            return;
        }

        m_PlayingButton.Node.Active = false;
        BeginRolling();
        // Take sets _hasReply, so the routine started below waits only for the rolling time.
        Take(won);
        // Makes a won game end like a bought one: it leaves the screen instead of going on to the
        // premium offer.
        _isPurchase = true;
        Run(WaitShowPanel());
        // Uses the prize up, so a second press cannot play it again. The result itself lives on in
        // _freeCoinResult.
        manager.m_WheelGetFreeCoin = null;
    }

    /// <summary>The drawn ball comes to the front.</summary>
    public void ShowResultDark()
    {
        // Stops any running fade and starts from clear, so the next fade climbs from 0 to .7.
        imgCoverDark.Show(0);
        imgCoverDark.FadeTo(.7f);
        goResultBall.MoveTo(tfResultParent);
        // Brings forward the field that is lit at this moment, so the board must already have been
        // stopped on the drawn ball.
        _board.BringForward(_front);
        Sounds?.PLay(SoundJpBall.SE_VivedadAzuv_FlyOut);
    }

    private void BeginRolling()
    {
        SoundSystemCommon.Sound(SoundSystemCommon.CommonAudioSource.SE_Slot_PressButton);
        goIntroGroup.Active = false;
        jpBall_Result.SetAnimationFinish(0);
        vecJpBall_Nor.ForEach(static ball => ball.ShowStartAni());
        _board.Roll();
        Sounds?.FadeIn(SoundJpBall.SE_VivedadAzuv_BallRolling, 1);
    }

    private void ReceiveJpBall(RequestResultInfo reply)
    {
        bool isOwn = FreeCoinRequest.TakeOwn(
            reply, ReceiveJpBall, [Free, Ts.EnumFreeCoinID.FreeCoinJpballPremium], ClientErrorModuleEnum.VivedadAzuvFreeCoinError, result =>
            {
                // For a bought game Btn_Play starts the routine, so the reply is only stored.
                // Starting it here too would show the result twice.
                if (_isPurchase)
                {
                    Take(result);
                    return;
                }

                // Must come before Take, which searches the shop list that TakeOffer renews.
                // Without an offer it throws before the result is stored.
                TakeOffer(result.JbPremium ?? throw new InvalidDataException("a free game without the offer that follows it"));
                Take(result);
                if (LobbyEventManager.Instance is { } lobby)
                {
                    lobby.CheckJpBallCD();
                }

                Run(WaitShowPanel());
            });

        // Without a result nothing would ever lead out of the game. What it has paid is the player's all the same.
        if (isOwn && !_hasReply)
        {
            Balance.Add(ServerNumber.DecimalIn(reply.ReadIfAny(Ts.GetFreeCoinResult.Parser)?.TotalCoins) ?? 0, 1);
            Btn_YouDontWantMiss_Close();
        }
    }

    /// <summary>Takes the offer that comes with a free game; a bought one brings none.</summary>
    private void TakeOffer(Ts.VivedadAzuvPremium offer)
    {
        _premiumHighestCoins = ServerNumber.Decimal(offer.HighestPrizeCoins);
        _jpBallShopLevelRange = offer.ShopLevelRange ?? _jpBallShopLevelRange;
        TrinomenData.Instance.Renew(offer.ShopLevelRange);
    }

    private void Take(Ts.GetFreeCoinResult result)
    {
        World.Log.Info($"freeCoinResultTemp: {result}");
        // Takes the first listed package whose ID is in ShopItems. Without a list or a match the
        // earlier choice stays.
        _shopLevelRange = TrinomenData.Instance.ShopLevelRangeList?.List.FirstOrDefault(static package => ShopItems.Contains(package.ID)) ?? _shopLevelRange;
        switch ((Ts.EnumFreeCoinID)result.ID)
        {
            case Free:
                _freeCoin = FreeCoinRequest.Store(result);
                break;
            case Ts.EnumFreeCoinID.FreeCoinJpballPremium:
                _freeCoin = FreeCoinRequest.NextOf(result);
                break;
            // An unknown ID is logged but handled like a premium game, so the round can still
            // finish.
            default:
                World.Log.Error($"VivedadAzuv 收到錯誤編號: {result.ID}");
                _freeCoin = FreeCoinRequest.NextOf(result);
                break;
        }

        _freeCoinResult = result;
        jpBall_Result.SetCoefficient((int)result.Multiplier, (int)_multiplierMul);
        // Set last, when everything that WaitShowPanel reads is in place.
        _hasReply = true;
    }

    private IEnumerator<Wait> WaitShowPanel()
    {
        yield return RollingSeconds;
        yield return Wait.Until(() => _hasReply);
        goResultBall.Active = goPushStick.Active = true;
        jpBall_Result.ShowResult();

        // The usual bets may have grown since the board was told.
        TellPrize(DrawnPrize ?? BaseCoins, _multiplierMul);
        // The multiplier has to equal one of the coefficients. For any other the board finds index
        // -1, puts the light out, and BringForward and GiveWay do nothing.
        _board.Stop((int)_freeCoinResult!.Multiplier);

        // It is the one on the stick now.
        vecJpBall_Nor.Find(ball => ball.m_BallNum == (int)_freeCoinResult.Multiplier)?.Leave();
        yield return Wait.Until(jpBall_Result.GetAnimationFinish);
        if (_isPurchase)
        {
            Record(5);
        }

        Sounds?.PLay(SoundJpBall.SE_VivedadAzuv_Hooray);
        Sounds?.FadeOut(SoundJpBall.SE_VivedadAzuv_BallRolling, .3f);
        mUiSystem?.CallUI(UIControl.FREE_COIN_COLLECT_PANEL, ShowSum);
    }

    private void ShowSum()
    {
        _freeCoinCollectPanel = Manager!.GetFreeCoinCollectPanelManager()?.GetFreeCoinCollectPanel();
        if (_freeCoinCollectPanel.Exists())
        {
            _board.GiveWay();
            _feast.Active = true;
            _feast.Alpha = 0;
            World.Tweens.Fade(_feast, 1, .3f);
            _fan.PopIn(.25f).After(.25f);
            // The ball's own number times the raised factor: a ball of 10 with a factor of 3 is
            // shown as 30.
            decimal multiplier = (decimal)_freeCoinResult!.Multiplier * _multiplierMul;
            // Set before ShowResult so that the crown moves away together with the panel, however
            // the panel leaves.
            _freeCoinCollectPanel.Leaves = (way, seconds) =>
            {
                World.Tweens.Shift(_crown, way, seconds).Eased(Ease.Linear);
                World.Tweens.Fade(_feast, 0, seconds).Eased(Ease.Linear);
            };
            _freeCoinCollectPanel.ShowResult(_freeCoinResult, _isPurchase ? PremiumName : BonusName, multiplier, false, () =>
            {
                Record(_isPurchase ? 6u : 2u);
                Run(WaitCoinCollectPanel());
            });
        }
    }

    private IEnumerator<Wait> WaitCoinCollectPanel()
    {
        if (_isPurchase)
        {
            if (m_Base.Exists())
            {
                World.Tweens.Fade(m_Base.canvasGroupRoot, 0, .3f).Eased(Ease.Linear);
            }

            Btn_YouDontWantMiss_Close();
            yield break;
        }

        bool isDark = false;
        imgCoverDark.FadeTo(1, () => isDark = true, DarkSeconds);
        // The changes below would be visible on a half-dark screen, so they wait for the end of
        // the fade.
        yield return Wait.Until(() => isDark);
        yield return Wait.EndOfFrame;
        _feast.Active = _fan.Active = false;
        _crown.Rest();
        // Takes back what ShowResultDark did: the ball returns from the front to the machine, and
        // _board.Rest fetches its lit field likewise.
        goResultBall.MoveTo(tfPushGroupParent);
        goResultBall.Active = goPushStick.Active = false;
        vecJpBall_Nor.ForEach(static ball => ball.Init());
        jpBall_Result.Init();
        _board.Rest();
        FreePremium();
        imgCoverDark.FadeTo(0);
        // The cover switches itself off only once its fade to 0 is complete, which makes Enabled
        // the sign that the offer is in full view.
        yield return Wait.Until(() => !imgCoverDark.Enabled);
        Record(3);
    }
}
