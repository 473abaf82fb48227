using System.Globalization;

namespace Kavora.Games.G012;

/// <summary>What lies behind and over the reels: skies, boards of the features, and the choice between them. It only shows things.</summary>
public sealed partial class G012_MainUICtrl : Component
{
    /// <summary>What each offer holds, by its level.</summary>
    private static readonly int[] FreeTimes = [10, 15, 25];
    private static readonly int[] RespinTimes = [8, 10, 12];

    public AskingBoard freeExtraBoard;
    public AskingBoard freeCollectionBoard;
    public AskingBoard titanexStartBoard;
    public AskingBoard titanexCollectionBoard;

    public OneShot freeGameTransition;
    public OneShot titanexTransition;

    public enum GameType
    {
        baseGame = 0,
        freeGame = 1,
        titanex = 2,
    }

    private G012_GameManager g012gm => field ??= GameHub.Of<G012_GameManager>(Node);

    public void SwiftBG(GameType game) => _sky.Picture = _skies[(int)game];

    /// <summary>Tells the spins that are left, or that a chilli waits to be opened.</summary>
    public void ShowTNXMsg(bool showed, bool remaining)
    {
        _spinsLeft.Node.Active = showed && remaining;
        _pressMessage.Active = showed && !remaining;
    }

    public void SetTNXRemaining(int times) => _spinsLeft.Show(times);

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

    /// <summary>The first press counts.</summary>
    private void Select(int choice, Offer offer)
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
}
