namespace Kavora.Client;

/// <summary>Fills a meter as far as its marker has come on its way.</summary>
public sealed class MeterMotion(ProgressView fill, ICollectBarBase bar) : Component(bar.Node)
{
    protected override void OnFrame() => fill.Part = (bar.tfMoveObj.Position.X - bar.v3PosOri.X) / (bar.v3PosMax.X - bar.v3PosOri.X);
}
