using System.Numerics;
using System.Text.Json;

namespace Kavora.Client;

/// <summary>Functions that every screen and every game uses: the screen's measures, popups and masks, zooming panels, short numbers.</summary>
public static partial class GameTool
{
    /// <summary>When both exist, the child hangs below the parent, at its pivot and unscaled.</summary>
    public static void SetParent(Node? child, Node? parent)
    {
        if (!child.Exists() || !parent.Exists())
        {
            return;
        }

        child.MoveTo(parent);
        child.LocalPosition = Vector2.Zero;
        child.Angle = 0;
        child.Turn = Vector2.Zero;
        child.Scale = Vector2.One;
    }

    /// <summary>Gives a figure other clips; what plays ends.</summary>
    public static void ChangeSkeletonDataAsset(SkeletonAnimationCtrl animationCtrl, ClipSet skeletonData)
    {
        if (animationCtrl.skeletonAnimation is { Destroyed: false } figure)
        {
            figure.ToRest();
            figure.Clips = skeletonData;
        }
    }

    public static string[] SplitStringToList(string strData) => strData.Trim('[', ']').Split(',');

    /// <summary>Elements that are no texts read as none.</summary>
    public static string?[] JsonToStringArray(string json)
    {
        using var document = JsonDocument.Parse(json);
        return [.. document.RootElement.EnumerateArray().Select(element => element.ValueKind == JsonValueKind.String ? element.GetString() : null)];
    }

    /// <summary>The number of a random entry, heavier ones more often; a total of 0 stands for the sum of the weights.</summary>
    public static float GetNumberByWeight(IReadOnlyList<float> listNumber, IReadOnlyList<int> listWeight, int iTotalWeight)
    {
        if (listNumber.Count != listWeight.Count)
        {
            App.World.Log.Error("設定錯誤，listNumber數量與listWeight數量必須一樣");
            return -1;
        }

        int drawn = App.World.Random.Range(0, iTotalWeight == 0 ? listWeight.Sum() : iTotalWeight);
        int sum = 0;
        for (int i = 0; i < listWeight.Count; i++)
        {
            sum += listWeight[i];
            if (drawn < sum)
            {
                return listNumber[i];
            }
        }

        App.World.Log.Error("權重計算發生錯誤，確認方法是否邏輯錯誤");
        return -1;
    }
}
