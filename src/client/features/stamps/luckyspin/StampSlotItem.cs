/*
 * Draws one cell of the reel on a plate. The constructor stacks four contents in the same place,
 * and DataInit turns on the one that matches the cell's type. It remembers the index of the cell,
 * so the reel and the wheel can ask for the same cell again at no cost and find the view that
 * already shows it.
 */
namespace Kavora.Client;

/// <summary>A cell of the reel: coins, a pack or the great prize.</summary>
public sealed class StampSlotItem : Component
{
    public const float Width = 280;
    public const float Height = 168;
    /// <summary>
    /// The one pack value that gets the green picture; other values of a "stamp_pack" cell become
    /// purple.
    /// </summary>
    private const string SmallPack = "stampPack_2001All_3";

    public Node m_CoinsObj;
    public Label m_CoinsText;
    public Node m_GreenObj;
    public Node m_PurpleObj;
    public Node m_SuperObj;

    private readonly FittedImage _treasure;
    /// <summary>
    /// -1 matches no cell, so the first DataInit fills the view in any case.
    /// </summary>
    private int _cellIndex = -1;

    public StampSlotItem(Node node)
        : base(node)
    {
        node.Sized(Width, Height);
        RowKit.Plate(node, 0, 0, Width, Height);
        m_CoinsObj = new Node(node, "coins").Fill();
        _treasure = new FittedImage(m_CoinsObj.Box("treasure", 60, 4, 160, 112), World.Art[TreasureKit.Picture(0)]);
        m_CoinsText = m_CoinsObj.Text("", Width / 2, 128, Looks.Amount with { Size = 48, Edge = 9 }, fit: 250);
        m_GreenObj = Pack("stamps/pack-common");
        m_PurpleObj = Pack("stamps/pack-lucky");
        m_SuperObj = new Node(node, "super").Fill();
        _ = new FittedImage(m_SuperObj.Box("treasure", 50, 2, 180, 116), World.Art[TreasureKit.Greatest]);
        m_SuperObj.Text("", Width / 2, 128, m_CoinsText.Look, fit: 250).Says("stamps_super");
    }

    public enum TYPE_ENUM
    {
        COIN,
        STAMP_GREEN,
        STAMP_PURPLE,
        SUPER,
    }

    public bool Shows(int cellIndex) => cellIndex == _cellIndex;

    /// <summary>Tells whether the cell now shows something else.</summary>
    public bool DataInit(int cellIndex, Ts.LuckySpinCell luckySpinCell)
    {
        if (cellIndex == _cellIndex)
        {
            return false;
        }

        _cellIndex = cellIndex;
        var type = TypeOf(luckySpinCell);
        m_CoinsObj.Active = type == TYPE_ENUM.COIN;
        m_GreenObj.Active = type == TYPE_ENUM.STAMP_GREEN;
        m_PurpleObj.Active = type == TYPE_ENUM.STAMP_PURPLE;
        m_SuperObj.Active = type == TYPE_ENUM.SUPER;
        if (type == TYPE_ENUM.COIN)
        {
            // A value that yields no number is shown as 0 instead of failing.
            decimal coins = ServerNumber.DecimalIn(luckySpinCell.Value) ?? 0;
            m_CoinsText.Text = StampKit.Short(coins);
            _treasure.Picture = World.Art[TreasureKit.Picture(coins)];
        }

        return true;
    }

    /// <summary>
    /// An unknown type gives null, which equals none of the four kinds, so all contents are
    /// switched off and the bare plate remains.
    /// </summary>
    private static TYPE_ENUM? TypeOf(Ts.LuckySpinCell cell) => cell.Type switch
    {
        "coin" => TYPE_ENUM.COIN,
        "stamp_pack" => cell.Value == SmallPack ? TYPE_ENUM.STAMP_GREEN : TYPE_ENUM.STAMP_PURPLE,
        "super" => TYPE_ENUM.SUPER,
        _ => null,
    };

    private Node Pack(string picture)
    {
        var pack = new Node(Node, "pack").Fill();
        pack.Picture(picture, 86, 6, 114);
        return pack;
    }
}
