namespace Kestova.Lessons;

/// <summary>How fast friends speak: whoever begins to learn a language needs time.</summary>
public static class Pace
{
    [ThreadStatic] static int? filmed;

    /// <summary>Words a minute in a camp; 0 for what belongs to none.</summary>
    public static int Of(int camp) => camp switch { <= 0 => 0, <= 2 => 105, <= 5 => 115, <= 8 => 130, _ => 145 };

    /// <summary>That of the lesson or film that is being built, else of what plays.</summary>
    public static int Here => Of(filmed ?? (Lesson.Number.Camp is > 0 and var built ? built : CampOf(World.Running?.Title ?? "")));

    // "C7_L12_V3"
    static int CampOf(string title) => title.Split('_')[0] is ['C', .. var number] && int.TryParse(number, out var camp) ? camp : 0;

    /// <summary>Builds a film that belongs to a camp.</summary>
    public static Node Film(int camp, Func<Node> build)
    {
        filmed = camp;
        try
        {
            return build();
        }
        finally
        {
            filmed = null;
        }
    }
}
