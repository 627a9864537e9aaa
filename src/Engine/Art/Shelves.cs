namespace Brakkel.Engine;

/// <summary>Finds room for small pictures in a horizontal band of a large texture. They are placed in rows of pictures of similar height.</summary>
sealed class Shelves(int width, int top, int bottom)
{
    readonly List<(int Y, int Height, int Used)> shelves = [];
    /// <summary>The lower end of the last row; -1 before the first.</summary>
    int end = -1;

    public bool TryTake(int w, int h, out int x, out int y)
    {
        if (end < 0)
            end = top;
        int best = -1;
        for (int i = 0; i < shelves.Count; i++)
            if (shelves[i] is var s && s.Height >= h && s.Used + w <= width && (best < 0 || s.Height < shelves[best].Height))
                best = i;
        bool isWasteful = best < 0 || shelves[best].Height > h + h / 5 + 2;
        if (isWasteful && w <= width && end + h <= bottom)
        {
            best = shelves.Count;
            shelves.Add((end, h, 0));
            end += h;
        }
        (x, y) = (0, 0);
        if (best < 0)
            return false;
        var shelf = shelves[best];
        (x, y) = (shelf.Used, shelf.Y);
        shelves[best] = shelf with { Used = shelf.Used + w };
        return true;
    }

    public void Clear()
    {
        shelves.Clear();
        end = -1;
    }
}
