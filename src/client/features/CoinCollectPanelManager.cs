namespace Kavora.Client;

/// <summary>The screen on which coins are collected.</summary>
public partial class CoinCollectPanelManager;
