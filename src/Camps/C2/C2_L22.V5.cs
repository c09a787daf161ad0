/*
 * Builds a catching game in which a caught thing changes the picture of whoever had lost it. Catch
 * gets the list of flying things, and Lying adds the meadow with their owners. The two are tied
 * only by name: the string given to Lost has to be the first string of an entry in the list. Once
 * the scene is built, its success piece is moved and made smaller.
 */
namespace Kestova.Camps;

// Whoever has lost something in the wind gets it back.
public sealed partial class C2_L22
{
    public Node V5()
    {
        // Both pictures live in one node beside the CaughtFor: the owner without the thing, and
        // the one with it wrapped in Later. A misspelt thing still compiles, but then it matches
        // no entry.
        static Node Lost(string thing, Node without, Node with) => AsOne(new CaughtFor { Thing = thing }, without, Later(with));
        static Node InTheWind(Node who) => who.Turned(7).Feels(Feeling.Worried).Looks(4, 9);

        // Five entries bring a sentence and have a Lost of the same name below; the last two have
        // neither.
        var scene = Catch(
        [
            new("hat", "🎩", "", "The wind is blowing! Catch the king's hat!"),
            new("scarf", "🧣", "", "Fox is cold. Catch his scarf!"),
            new("umbrella", "☂️", "", "Oh no, the umbrella! Catch it!"),
            new("balloon", "🎈", "", "Catch Pip's balloon!"),
            new("leaf", "🍁", "", "Now catch the red leaf!"),
            // It belongs up there.
            new("kite", "🪁"),
            new("green leaf", "🍃"),
        ]).Lying(AsOne(
            Landscape(Place.Meadow, 1.5f, -200, 60),
            Pic("blowing-cloud", -730, 200, 440).Bobs(40, 0, 1).Bobs(40, 0, 3).Bobs(40, 0, 5),
            Lost("scarf",
                InTheWind(Friend("fox", -90, Pose.Shoulders, .72f, -350)),
                Friend("fox", -90, Pose.Dance, .72f, -350).Wears(Clothes.Scarf).Feels(Feeling.Happy)),
            // She is up and away.
            Lost("balloon",
                InTheWind(Friend("pip", 500, Pose.PointUp, .68f, -330)),
                AsOne(Pic("🎈", 560, 210, 270), Friend("pip", 500, Pose.PointUp, .68f, -170).Feels(Feeling.Laughs).Floating()).Bobs(0, 40, .5f, .6f).Bobs(0, 40, 2, .6f)),
            Lost("hat",
                InTheWind(King(-400, Pose.Head, .74f, -430)),
                King(-400, Pose.Cheer, .74f, -430, "top hat").Feels(Feeling.Proud)),
            Lost("umbrella",
                InTheWind(Friend("🐸", 190, Pose.Shrug, .78f, -450)),
                AsOne(Pic("☂️", 190, 90, 380), Friend("🐸", 190, Pose.Hold, .78f, -450).Feels(Feeling.Happy))),
            // It's a bed.
            Lost("leaf",
                InTheWind(Friend("mouse", 800, Pose.Beg, .72f, -420)),
                AsOne(Pic("🍁", 770, -290, 440), Friend("mouse", 770, Pose.Sleep, .7f, -330), Pic("💤", 880, -90, 130))),
            Near("wildflowers", -760, -430, 620).Turned(-10),
            Near("wildflowers", 560, -470, 560).Turned(-10)));
        // The cup comes above their heads.
        scene["success"].Position = new(-80, 385);
        // First throws if no direct child of success holds a Picture, so this line relies on how
        // Catch builds that piece.
        scene["success"].Children.First(piece => piece.Get<Picture>() is not null).Zoom = .6f;
        return scene;
    }
}
