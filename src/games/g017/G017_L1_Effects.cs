namespace Kavora.Games.G017;

/// <summary>The wilds of the shields dive into the reels that get them, in any order. The reels share them as evenly as it goes.</summary>
public sealed class G017_L1_Effects(ReelsView view, SlotTheme theme, G017_SoundSystem sounds) : Component(view.NewLayer("new-wilds"))
{
    private const int WildReels = G017_SlotMainGame.MainReels - 1;
    private const float DiveTime = .7f;
    private const float MostTime = 1;

    /// <summary>The middle cell of each reel comes first.</summary>
    private static readonly int[] Rows = [1, 0, 2];

    /// <summary>Shows the wilds, which are gone when the first reels turn.</summary>
    public void Show(int wilds) => Run(Dive(wilds));

    private IEnumerator<Wait> Dive(int wilds)
    {
        foreach (int place in Enumerable.Range(0, wilds).OrderBy(_ => World.Random.Range(0f, 1f)))
        {
            var cell = view.OnCell(Node, 1 + place % WildReels, Rows[place / WildReels % Rows.Length]);
            OneShotKit.Flash(cell, 0, 0, 420).Play();
            var wild = cell.Figure(theme.Own("phoenix"), -110, -110, 220);
            wild.PopIn();
            World.Tweens.Scale(wild, 0, DiveTime).After(DiveTime).Eased(Ease.InBack);
            sounds.Play(G017_SoundSystem.Sound.G017_SE_FreeGame_250ToUI);
            yield return Math.Min(.1f, MostTime / wilds);
        }

        yield return 2 * DiveTime;
        Node.Children.ToList().ForEach(cell => cell.Destroy());
    }
}
