namespace Kavora.Client;

public static class ListExtensionMethod
{
    /// <summary>Does nothing where a place is outside the list. Scripts call it on arrays too.</summary>
    public static void Move<T>(this IList<T> list, int oldIndex, int newIndex)
    {
        if (oldIndex == newIndex || (uint)oldIndex >= (uint)list.Count || (uint)newIndex >= (uint)list.Count)
        {
            return;
        }

        var moved = list[oldIndex];
        int step = Math.Sign(newIndex - oldIndex);
        for (int i = oldIndex; i != newIndex; i += step)
        {
            list[i] = list[i + step];
        }

        list[newIndex] = moved;
    }
}
