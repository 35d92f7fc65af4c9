/*
 * Adds items, money and evidence to the inventory of the current hero. Items are looked up in the
 * database by key and handed to ItemActionManager; both amounts go through Give, which checks the
 * number and the hero before it runs the addition it was passed.
 */
namespace Console;

/// <summary>Commands that give the hero items, money and evidence.</summary>
public sealed class InvetoryCommands : CommandSet
{
    /// <summary>
    /// Read anew at each use, since the hero can change or be gone; a destroyed one counts as none.
    /// </summary>
    private static Inventory? Carried => PlayerManager.instancePlayer is { exists: true } player ? player.inventory : null;

    protected override void Register()
    {
        Talvex.AddCommand("add_item", "Add item from DataBase ", AddItem);
        Talvex.AddCommand("add_money", "Add money", AddMoney);
        Talvex.AddCommand("add_investigate", "Add investigate", AddInvestigate);
    }

    /// <summary>Takes keys between commas. Those before a wrong one stay added.</summary>
    private static string AddItem(string param)
    {
        // Keys aren't trimmed: "a, b" looks up "a" and then " b" with its space. An empty text
        // gives one empty key.
        foreach (var key in param.Split(','))
        {
            Log.Info(key);
            // Each key is tested just before it is added, so the loop can stop halfway through the
            // list.
            if (!DataBaseManager.isKeyContein(key)) return "This item not find in data base.";
            if (Carried == null) return Failed;
            ItemActionManager.TryAddItem(new(DataBaseManager.GetItem(key)!));
        }
        return Successful;
    }

    private static string AddMoney(string param) => Give(param, static (inventory, amount) => inventory.money = Sum(inventory.money, amount));

    private static string AddInvestigate(string param) => Give(param, static (inventory, amount) => inventory.investigate = Sum(inventory.investigate, amount));

    /// <summary>
    /// The number is checked first, so a wrong one gets the hint even when there is no hero. Only
    /// after both tests is the inventory touched.
    /// </summary>
    private static string Give(string param, Action<Inventory, int> add)
    {
        if (!IsNumber(param, out int amount)) return NoNumber;
        if (Carried is not { } inventory) return Failed;
        add(inventory, amount);
        return Successful;
    }

    /// <summary>Stops at the largest int; an overflow would empty the purse.</summary>
    private static int Sum(int held, int amount) => int.CreateSaturating((long)held + amount);
}
