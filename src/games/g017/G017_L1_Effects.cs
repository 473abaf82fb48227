namespace Kavora.Games.G017;

/// <summary>The wilds of the shields dive into the reels that get them, in any order.</summary>
public sealed class G017_L1_Effects(ReelsView view, SlotTheme theme, G017_SoundSystem sounds) : Component(view.NewLayer("new-wilds"))
{
    private const float DiveTime = .9f;

    public IEnumerator<Wait> Show()
    {
        foreach (int reel in Enumerable.Range(1, G017_SlotMainGame.MainReels - 1).OrderBy(_ => World.Random.Range(0f, 1f)))
        {
            var cell = view.OnCell(Node, reel, 1);
            OneShotKit.Flash(cell, 0, 0, 420).Play();
            var wild = cell.Figure(theme.Own("phoenix"), -110, -110, 220);
            wild.PopIn();
            World.Tweens.Scale(wild, 0, DiveTime).After(DiveTime).Eased(Ease.InBack);
            sounds.Play(G017_SoundSystem.Sound.G017_SE_FreeGame_250ToUI);
            yield return .1f;
        }

        yield return 2 * DiveTime;
        Node.Children.ToList().ForEach(cell => cell.Destroy());
    }
}
