/*
 * Makes two activities: sentences with a missing word, each with a picture before and after it is
 * found, and a boat that is loaded until it sinks. In V6 a function gets found and returns the
 * fitting picture, with the things that stay listed outside the choice. V7 takes the scene that
 * TapAndSee has made and rebuilds it: it orders the problems, puts the box into a boat and adds
 * SinksInTheEnd, which counts what falls. The load is made from the ordered problems, so the
 * ordering has to come first.
 */
namespace Kestova.Camps;

// Words under a cherry tree, and in a boat that can't carry a wall.
public sealed partial class C2_L20
{
    // The tree house is ready, and everybody does something silly there.
    public Node V6() => MissingWords.Ask(new NamedHere(), Place.Forest,
        new("Two birds are tired. Where is their home?", "tree", "wood, ladder", "In the big tree. Good night!", new(Place.Hills, Mood.Night), found =>
        [
            Pic(Tree, -60, -60, 800),
            found ? AsOne(Friend("🐦", -230, Pose.Sleep, .75f, 30).Floating().Meant(), Friend("🐦", 110, Pose.Sleep, .75f, 50).Floating().Meant(),
                Pic("💤", 290, 270, 190).Comes(.2f), Friend("fox", -640, Pose.Hush, 1).FacingRight())
                : AsOne(Friend("🐦", -660, Pose.Stand, .85f, -370).FacingRight().Looks(8, 8), Friend("🐦", -440, Pose.Stand, .85f, -400).FacingRight().Looks(8, 8), Friend("fox", 400, Pose.PointUp, .8f, -400), Pic(Ladder, 150, -160, 480).Turned(-12), Pic(Wood, -230, -330, 230)),
        ]),
        new("It was a tree. Now it's for the floor.", "wood", "wall, ladder", "Panda has wood for the floor. It's a good bed, too!", new(Place.Forest), found =>
        [
            found ? AsOne(Logs(-80, -300, 300, 5), Friend("panda", -80, Pose.Sleep, 1.35f, -210), Pic("💤", 330, 260, 220).Comes(.3f))
                : AsOne(Friend("panda", -660, Pose.Think, 1.05f, -400).FacingRight(), Pic(Ladder, -330, -150, 500), Pic(Wood, -20, -220, 330), Pic(Wall, 330, -235, 400)),
        ]),
        new("I want to go up. What do I need?", "ladder", "wall, roof", "Up, up, up the ladder!", new(Place.Meadow), found =>
        [
            House(WithoutLadder, -60, 900),
            found ? AsOne(Pic(Ladder, 310, -160, 480).Turned(-12), Friend("mouse", 310, Pose.Climb, .7f, -330).AtIt().Moves(280, -110, .1f, .8f), Friend("fox", -640, Pose.Cheer, .95f))
                : AsOne(Friend("mouse", 330, Pose.Jump, .9f), Friend("fox", -640, Pose.Shrug, .95f).FacingRight(), Pic(Ladder, -330, -350, 380).Turned(82)),
        ]),
        new("Where is Bear? What is he hiding behind?", "wall", "hammer, roof", "This is a wall. And this is Bear!", new(Place.Park), found =>
        [
            found ? AsOne(Friend("bear", -80, Pose.Shout, 1.4f, -420), Pic(Wall, -520, -220, 460).Turned(-30), Pic(Wall, 370, -220, 460).Turned(30), Friend("rabbit", -760, Pose.Fall, .8f))
                : AsOne(Friend("bear", -80, Pose.Eyes, .74f, -350), Pic(Wall, -290, -235, 440), Pic(Wall, 130, -235, 440), Friend("rabbit", -720, Pose.Hold, .85f, holds: Hammer).FacingRight()),
        ]),
        new("It's red, and it keeps us dry.", "roof", "hammer, tree", "The roof is red, and Fox likes it up there.", new(Place.Street), found =>
        [
            Pic("soft light", -80, 60, 900),
            Pic(WithoutRoof, -80, -170, 720),
            found ? AsOne(Friend("fox", -80, Pose.Dance, .42f, 158).Floating(), Pic(Roof, -80, 62, 620))
                : AsOne(Pic(Roof, -80, 62, 620), Pic(Tree, -640, -60, 600), Friend("fox", 390, Pose.Hold, .8f, holds: Hammer)),
        ]),
        new("Careful, Bear! What is in your hand?", "hammer", "tree, wood", "Ouch, Bear! That's a hammer.", new(Place.Garden), found =>
        [
            Plank(60, -330, 900, 110),
            found ? AsOne(Friend("bear", -420, Pose.Cry, 1.3f), Pic(Hammer, 140, -160, 360).Turned(30).Floating(), Pic("💥", -140, 130, 300).Comes(.1f))
                : AsOne(Hammers(Friend("bear", -420, Pose.Hold, 1.3f, holds: Hammer).FacingRight().Feels(Feeling.Effort), .3f)),
        ]));

    /// <summary>
    /// Five words are asked for and six cards lie there. Four things are carried, and the fifth
    /// sinks the boat.
    /// </summary>
    public Node V7()
    {
        // First throws if Words lacks one of these names. The with makes a copy, so the question
        // is changed here and not in the shared list.
        var asked = new[] { "wood", "ladder", "roof", "wall", "hammer" }.Select(name => Words.First(w => w.Text == name) with { Question = $"Read! Put the {Marked(name)} in the boat." });
        // The tree is a card like the others, but it is left out when the problems are ordered
        // below, so it is never the answer.
        var scene = On(Place.River, TapAndSee([.. asked, new("tree", Tree, "", "")], Then.FallsIn));
        var part = scene.Get<CardOneTapDrop>()!;
        // The tree stays where it is, and the wall comes last.
        part.problems = [.. new[] { "ladder", "hammer", "roof", "wood", "wall" }.Select(word => part.problems.First(one => one._answer == word))];
        // Who only compares letters would find the word in the line.
        foreach (var problem in part.problems) problem._questionText = "Listen and read! What goes in the boat?";
        // The boat brings a rabbit of its own, and there would be two.
        scene["rabbit"].Destroy();
        // One place for each of the six cards, three above and three below. Zip stops at the
        // shorter list, so a seventh card would stay where it was.
        var places = new Vector2[] { new(-420, 340), new(60, 340), new(540, 340), new(-710, 130), new(-240, 130), new(200, 130) };
        foreach (var (card, at) in part.cardTransList.Zip(places)) card.Position = at;

        // The box is still where things fall, but it now sits in the boat. Its position and the
        // end of the fall are the same point, and the start is 190 straight above, so all of these
        // move together.
        var box = part.box!;
        // The rowing boat is seen instead of the box's first child. This goes by the order of the
        // children.
        box.Children[0].Hide();
        (box.Position, box.Zoom, part._dropEnd!.Position, part._dropStart!.Position) = (new(90, -70), 1.25f, new(90, -70), new(90, 120));
        // Hidden pictures in the order of the problems, without the wall. SinksInTheEnd shows them
        // by count and not by name, so with another order the wrong thing would appear.
        Node[] load = [.. part.problems.SkipLast(1).Select(p => Later(InTheBoat(p._answer)))];
        // The group starts at 0, 0, because SinksInTheEnd sets its height to -14 for each thing:
        // after four it is at -56. The front of the boat comes last and hides the lower edge of
        // the load. The box is inside, so it sinks and vanishes with the boat.
        var boat = Group("boat", 0, 0, 0, 0,
            Near("rowing boat", 60, -230, 1250),
            Friend("rabbit", 510, Pose.Clap, .8f, -290).Feels(Feeling.Happy),
            AsOne(load),
            box,
            Near("rowing boat front", 60, -230, 1250));
        // Takes the boat's place after the fifth fall. It has its own pictures with their own
        // places, and the hammer is not among them.
        var afloat = Later("afloat", AsOne(
            Pic(Wood, -480, -250, 260).Turned(80),
            Pic(Ladder, 60, -290, 520).Turned(82).Floating(),
            Pic(Wall, -190, -260, 330).Turned(-14),
            Friend("rabbit", 480, Pose.Sit, .8f, -330).Feels(Feeling.Surprised),
            Pic(Roof, 480, -260, 460).Turned(180).Floating(),
            Pic("💦", 60, 0, 460).Leaves(.8f)));
        // Sits on the node that is shown whenever something falls in, for its counting hangs on
        // OnShown.
        box["anim"].Add(new SinksInTheEnd { Boat = boat, Load = load, Afloat = afloat });
        scene.Add(boat, 0);
        scene.Add(afloat, 1);
        // Comes after boat and wreck, so both lie behind the wave and the boat sinks into it.
        scene.Add(Near("swell", 0, -440, 2200), 2);
        return scene;
    }

    /// <summary>
    /// Gives each thing its place in the boat. The last arm is meant for the wood but takes any
    /// other word too, so a new thing needs an arm of its own or it will look like wood.
    /// </summary>
    static Node InTheBoat(string thing) => thing switch
    {
        "ladder" => Pic(Ladder, -400, -90, 380).Turned(30),
        "hammer" => Pic(Hammer, 290, -50, 230),
        "roof" => Pic(Roof, 510, 210, 230),
        _ => Pic(Wood, -190, -50, 230),
    };
}
