using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// For demonstrations and tests; lessons have pages of their own.
public static partial class Kit
{
    /// <summary>Any quiz of the kit with its answers there: <c>StagedIn(Staging.Bus, () =&gt; FindSeveral(…))</c>.</summary>
    public static Node StagedIn(Staging staging, Func<Node> build)
    {
        var outer = named;
        named = staging;
        try
        {
            return build();
        }
        finally
        {
            named = outer;
        }
    }

    // The train needs the lower edge, so its signs hang higher than anything else.
    static Staging StagingWith(Grows? grows) => (grows ?? GrowsHere) == Grows.Train ? Staging.Signs : StagingHere;
}
