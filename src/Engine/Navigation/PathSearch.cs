namespace Engine;

/// <summary>Finds the shortest path between cells, in eight directions and never across the corner of an obstacle.</summary>
internal sealed class PathSearch
{
    private const float Slant = 1.41421356f;
    private static readonly (int X, int Y)[] ways = [(1, 0), (0, 1), (-1, 0), (0, -1), (1, 1), (-1, 1), (-1, -1), (1, -1)];
    private readonly PriorityQueue<int, float> open = new();
    private float[] costs = [];
    private int[] origins = [], runs = [];                          // a cell's cost and origin hold for the run that wrote them
    private int run;

    /// <summary>The cells of the last path found, from its end to its start.</summary>
    public List<int> steps { get; } = [];

    public bool Run(NavigationGrid grid, int start, int goal)
    {
        steps.Clear();
        if (grid.IslandOf(start) != grid.IslandOf(goal)) return false;
        if (costs.Length < grid.count)
        {
            costs = new float[grid.count];
            origins = new int[grid.count];
            runs = new int[grid.count];
        }
        run++;
        open.Clear();
        costs[start] = 0;
        origins[start] = -1;
        runs[start] = run;
        open.Enqueue(start, 0);
        while (open.TryDequeue(out int cell, out _) && cell != goal) Spread(grid, cell, goal);
        for (int cell = goal; cell >= 0; cell = origins[cell]) steps.Add(cell);
        return true;
    }

    private void Spread(NavigationGrid grid, int cell, int goal)
    {
        int column = cell % grid.width, row = cell / grid.width;
        foreach (var (right, up) in ways)
        {
            int x = column + right, y = row + up, next = y * grid.width + x;
            if (!grid.IsFree(x, y)) continue;
            bool isSlanting = right != 0 && up != 0;
            if (isSlanting && !(grid.IsFree(x, row) && grid.IsFree(column, y))) continue;
            float cost = costs[cell] + (isSlanting ? Slant : 1);
            if (runs[next] == run && costs[next] <= cost) continue;
            costs[next] = cost;
            origins[next] = cell;
            runs[next] = run;
            open.Enqueue(next, cost + Rest(Math.Abs(x - goal % grid.width), Math.Abs(y - goal / grid.width)));
        }
    }

    private static float Rest(int across, int along) => Math.Max(across, along) + (Slant - 1) * Math.Min(across, along);
}
