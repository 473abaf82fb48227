using System.Globalization;

namespace Kavora.Games.G012;

/// <summary>What lies behind and over the reels: skies, boards of the features, and the choice between them. It only shows things.</summary>
public sealed partial class G012_MainUICtrl : Component
{
    /// <summary>What each offer holds, by its level.</summary>
    private static readonly int[] FreeTimes = [10, 15, 25];
    private static readonly int[] RespinTimes = [8, 10, 12];

    /// <summary>Seconds in which a board counts up what was won.</summary>
    public float scoreRollTime = 3;

    public FeatureBoard freeExtraBoard;
    public FeatureBoard freeCollectionBoard;
    public FeatureBoard titanexStartBoard;
    public FeatureBoard titanexCollectionBoard;
    public NumberAnimation_UGUI fgScoreAnima;
    public NumberAnimation_UGUI titanexScoreAnima;

    public OneShot freeGameTransition;
    public OneShot titanexTransition;

    public enum GameType
    {
        baseGame = 0,
        freeGame = 1,
        titanex = 2,
    }

    private static G012_GameManager g012gm => G012_GameManager.Instance;

    public void SwiftBG(GameType game) => _sky.Picture = _skies[(int)game];

    /// <summary>Tells the spins that are left, or that a chilli waits to be opened.</summary>
    public void ShowTNXMsg(bool showed, bool remaining)
    {
        _spinsLeft.Node.Active = showed && remaining;
        _pressMessage.Active = showed && !remaining;
    }

    public void SetTNXRemaining(int times) => _spinsLeft.Show(times);

    public void ShowFGExtraBoard(bool showed, uint times) => Set(freeExtraBoard, showed, times);

    public void ShowFGCollectionBoard(bool showed, decimal score) => ShowScore(freeCollectionBoard, fgScoreAnima, showed, score);

    public void ShowTNXStartBoard(bool showed, int times) => Set(titanexStartBoard, showed, times);

    public void ShowTNXCollectionBoard(bool showed, decimal score) => ShowScore(titanexCollectionBoard, titanexScoreAnima, showed, score);

    public void SetTNXCollectScore(decimal score) => titanexScoreAnima.SetNumberImmediately(score, false);

    /// <summary>An unknown level leaves the numbers as they were.</summary>
    public void ShowSelectionView(bool showed, int level)
    {
        _selectionView.Active = showed;
        _freeOffer.Light.Active = _respinOffer.Light.Active = false;
        if (level >= 1 && level <= FreeTimes.Length)
        {
            _freeOffer.Times.Text = FreeTimes[level - 1].ToString(CultureInfo.InvariantCulture);
            _respinOffer.Times.Text = RespinTimes[level - 1].ToString(CultureInfo.InvariantCulture);
        }
    }

    public bool IsSelectionActive() => _selectionView.Active;

    public void BtnCB_SelectFG() => Select(0, _freeOffer);

    public void BtnCB_SelectTNX() => Select(1, _respinOffer);

    public void BtnCB_FreeCollect()
    {
        if (!g012gm.IsInFreeGame)
        {
            return;
        }

        g012gm.IsInFreeGame = false;
        fgScoreAnima.SetNumberImmediately(g012gm.gameData.decTotalWinNum, false);
        g012gm.gameNetwork.SendCollectRequest();
        g012gm.soundSystemCommon_Slot.Play(SoundSystemCommon_Slot.SlotCommonAudioSource.SE_Slot_PressButton);
    }

    /// <summary>The first press counts.</summary>
    private static void Select(int choice, Offer offer)
    {
        if (g012gm.IsSelected)
        {
            return;
        }

        g012gm.gameNetwork.SendChooseInput(choice);
        g012gm.IsSelected = true;
        offer.Light.Active = true;
        g012gm.soundSys.Play(G012_SoundSystem.Sound.ChooseBtnClicked);
    }

    private void ShowScore(FeatureBoard board, NumberAnimation_UGUI number, bool showed, decimal score)
    {
        Set(board, showed, 0);
        if (score > 0)
        {
            number.SetNumber(0, score, scoreRollTime, true, null, false);
        }
    }

    private void Set(FeatureBoard board, bool isOpen, long times)
    {
        if (times > 0)
        {
            board.Number.Text = times.ToString(CultureInfo.InvariantCulture);
        }

        if (isOpen)
        {
            _boards.Open(board);
        }
        else
        {
            _boards.Close(board);
        }
    }
}
