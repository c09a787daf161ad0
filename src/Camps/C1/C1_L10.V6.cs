/*
 * Sets up a colouring game of ten pictures in which Fox grows rounder with each one he eats. V6
 * hands the wares and eleven states of Fox to Picture, then gives each page its hour. State n
 * shows him with ware n - 1, so state 0 has none and state 10 is his sleep.
 */
namespace Kestova.Camps;

// Whatever gets its colour looks so good that Fox eats it.
public sealed partial class C1_L10
{
    public Node V6()
    {
        // He begins in the morning, and in the end it's night and nothing more goes in.
        static Node Fox(int eaten) => eaten switch
        {
            0 => Friend("fox", -760, Pose.Beg, 1.2f, -420).Feels(Feeling.Hungry),
            10 => Friend("fox", -735, Pose.SitOnTheGround, 1.15f, -400).Round(1).Feels(Feeling.Asleep),
            _ => Friend("fox", -775, Pose.Eat, 1.15f, -420, wares[eaten - 1].Thing).Round(eaten * .1f).Feels(eaten % 3 == 0 ? Feeling.Chews : Feeling.Yummy),
        };
        var scene = On(Place.Garden, new C1_L10_V6().Picture(WithEachQuestion(Enumerable.Range(0, 11).Select(eaten => Fox(eaten).FacingRight())), [.. wares.Select(w => (w.Thing, w.Line, w.Place))]));
        // Picture is given only the places, so the hours are set here. Zip pairs by position,
        // which needs the pages in the order of wares.
        foreach (var (place, ware) in scene[0].Children.Zip(wares)) place.Get<Backdrop>()!.Mood = ware.Hour;
        return scene;
    }

    /// <summary>
    /// Fox counts on exactly ten: another ware needs a new last state and a longer range in V6.
    /// </summary>
    static readonly (Sprite Thing, string Line, Place Place, Mood Hour)[] wares =
    [
        (Tomato, "Paint the tomato red.", Place.Garden, Mood.Day),
        (Dyed(Cheese, "#57C568"), "Paint the cheese green.", Place.Farm, Mood.Day),
        (Dyed(Cucumber, "#9B6BD6"), "Paint the cucumber purple.", Place.Hills, Mood.Day),
        ("🐟", "Paint the fish blue.", Place.Beach, Mood.Day),
        (Dyed("🍌", "#E5303F"), "Paint the banana red.", Place.Mountains, Mood.Snow),
        (Dyed("🍎", "#FFC93C"), "Paint the apple yellow.", Place.Kitchen, Mood.Evening),
        (Dyed("🥕", "#E5303F"), "Paint the carrot red.", Place.Park, Mood.Evening),
        (Dyed("🍓", "#FF9F2E"), "Paint the strawberry orange.", Place.Castle, Mood.Evening),
        (Dyed("🥚", "#9B6BD6"), "Paint the egg purple.", Place.Street, Mood.Night),
        ("🍊", "Paint the orange orange.", Place.CampSite, Mood.Night),
    ];
}
