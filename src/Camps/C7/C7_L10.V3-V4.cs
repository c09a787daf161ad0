/*
 * Builds two exercises on the lesson's words and the props they share with the rest of the class.
 * V3 asks for a missing word and draws each scene twice, before and after the answer; V4 has
 * things brought onto a page and swaps part of the scene when the right one is found. InBag is a
 * sandwich: the lying bag, the sleeper, and then the quilt, which is a piece cut from that same
 * bag. Bag and quilt therefore need equal position and size, or the cut edge shows.
 */
namespace Kestova.Camps;

// What each thing is good for in the forest, and what comes of it.
public sealed partial class C7_L10
{
    // Three tents round a fire.
    static Node Tents(float x, float size = 1) => AsOne(
        Pic("⛺", x - 300 * size, -60, 430 * size), Pic("⛺", x + 300 * size, -60, 430 * size), Pic("⛺", x, 40, 400 * size), Pic("campfire", x, -190, 340 * size).Floating());

    // Warm from nose to toes, on the ground.
    static Node InBag(string who, float x, float size = 1) => AsOne(
        Pic(Lies("sleeping-bag"), x - 110 * size, Ground + 470 * size, 1000 * size),
        Friend(who, x, Pose.Sleep, size, Ground + 50 * size).FacingRight(),
        Pic("quilt", x - 110 * size, Ground + 470 * size, 1000 * size).Floating());

    // The river, near enough for a boat.
    static Node AtTheRiver(params IEnumerable<IPiece?> with) => View(Place.River, 1.8f, -460, 250, with);

    /// <summary>
    /// Looks the picture up by the word and hands on to the longer form, which also lays torch,
    /// rope and sleeping bag flat by their exact names. V8 uses the longer form where it wants to
    /// choose the picture itself, such as Way for the map, or the empty sleeping bag instead of the
    /// one with Bear in it.
    /// </summary>
    static Node Thing(string name, float x, float size, params IEnumerable<IPiece?> found) => Thing(name, PictureOf(name), x, size, found);

    // What is long lies on the ground.
    static Node Thing(string name, Sprite picture, float x, float size, params IEnumerable<IPiece?> found) =>
        Choices.Standing(name, name is "torch" or "rope" or "sleeping bag" ? Lies(picture) : picture, x, size, found);

    // Somebody has brought it along.
    static Node Brought(string name, string by, float x, params IEnumerable<IPiece?> found) => Spot(name, x, -60, 400, 620,
        Friend(by, x, Pose.Carry, 1.1f, holds: name switch { "sleeping bag" => "sleeping-bag", "torch" => Lies(Torch), "map" => Way, _ => PictureOf(name) }), found);

    /// <summary>
    /// The word must be boat or canoe, since those two are painted with this ending. The ripple
    /// stays at -140, so size and y have to be chosen together to bring the cut hull down to it.
    /// For the boat at size 480 the cut is 162 of 512 below the middle, here about 152, and 21 -
    /// 152 = -131. For the canoe at 620 it is 70 of 512, about 85, and -60 - 85 = -145.
    /// </summary>
    static Node Boat(string boat, float size, float y) => AsOne(Stroke("M -290 0 Q 0 56 290 0", 16, "#E8F8FFB0").At(-430, -140), Pic($"{boat} in the river", -430, y, size));

    /// <summary>
    /// Each of the six words is the answer once. An entry gives the clue, the answer, two wrong
    /// words in one string, the line for the solved question, the place, and a function that draws
    /// the scene. That function gets done as true for the picture that gives the answer away, so
    /// nothing in the other branch may show it. A null among the pieces stands for nothing there,
    /// as with the compass before Owl's question is solved.
    /// </summary>
    public Node V3() => MissingWords.Ask(new NamedHere(), Place.Forest,
        new("It's dark, and I need a little sun for my pocket.", "torch", "rope, camp", "A torch! Oh, hello. Who are you?", new(Place.Forest, Mood.Night), done =>
        [
            done ? AsOne(Lights("fox", -640, 1.1f), Friend("🦔", 230, Pose.Cheer, 1.2f).Shining()) : AsOne(Friend("fox", -560, Pose.Shrug, 1.1f), Pic("🌙", 160, 330, 230)),
        ]),
        new("<by=mouse>Pull! One end for you, and one end for me. What is it?", "rope", "torch, compass", "A rope! And Mouse is stronger than Bear.", new(Place.Meadow), done =>
        [
            .. done ? [Friend("bear", -480, Pose.Fall, 1).AtIt(), Friend("mouse", 260, Pose.Pull, 1).AtIt(), Stroke("M -260 330 Q 0 250 225 226", 24, "#3D8BE8").At(0, 0)]
                : new[] { Friend("bear", -520, Pose.Think, 1.1f), Friend("mouse", 60, Pose.Clap, 1.4f) },
        ]),
        new("It never gets lost. It always knows where north is.", "compass", "rucksack, sleeping bag", "A compass. The penguin needs it, too!", new(Place.Snow), done =>
        [
            Friend("owl", done ? -580 : -220, done ? Pose.Point : Pose.Think, done ? 1.1f : 1.3f).FacingRight(),
            done ? AsOne(Pic(Compass, 20, Ground + 255, 560), Friend("🐧", 400, Pose.Wave, .85f).Comes(.2f)) : null,
        ]),
        new("It sits on your back all day, and your lunch is in it.", "rucksack", "tent, torch", "A rucksack. And Pip is carrying the biscuits … in her tummy!", new(Place.Mountains), done =>
        [
            done ? Pic(Rucksack, -560, -30, 430) : null, Friend("panda", -400, done ? Pose.Walk : Pose.Think, 1.05f).FacingRight(),
            done ? Friend("pip", -560, Pose.Eat, .6f, 130, "🍪").Meant() : Pic("⛰️", 200, -90, 480),
        ]),
        new("Three tents and a fire. What is it?", "camp", "torch, rucksack", "A camp! Marshmallows for everybody.", new(Place.Forest, Mood.Evening), done =>
        [
            done ? AsOne(Tents(-180, .9f), Friend("fox", -560, Pose.Hold, .8f, holds: "marshmallow"), Friend("rabbit", 230, Pose.Hold, .8f, holds: "marshmallow"))
                : AsOne(Friend("fox", -480, Pose.Cheer, 1.15f), Friend("rabbit", 60, Pose.Clap, 1.1f)),
        ]),
        new("Bear gets into it at night, and only his nose is cold.", "sleeping bag", "rucksack, rope", "His sleeping bag! Now he's a caterpillar.", new(Place.CampSite, Mood.Night), done =>
        [
            done ? AsOne(InBag("bear", -180, 1.15f).Bobs(0, 70, .2f, .3f).Bobs(0, 70, .9f, .3f), Friend("🐛", 330, Pose.Cheer, .9f).Comes(.3f)) : Friend("bear", -200, Pose.Stand, 1.2f).Feels(Feeling.Tired),
        ]));

    /// <summary>
    /// Finding the right thing brings on the nodes listed after its place and bearer; the wrong
    /// things have none.
    /// </summary>
    public Node V4()
    {
        // These stand on their pages before the answer. They are kept in variables because the
        // page and the Instead that replaces them must mean the same node; a second Friend with
        // equal values would be another node. Owl, in alone, is not replaced and stays to watch
        // the dance.
        Node dark = Friend("panda", -600, Pose.Shrug, 1.1f).Feels(Feeling.Scared), lost = Friend("fox", -620, Pose.Think, 1.1f), full = Friend("bear", -600, Pose.Think, 1.05f), tired = Friend("mei", -620, Pose.Think, 1.1f), alone = Friend("owl", -640, Pose.Think, 1.1f);
        // The second text of a page must match the name of something on it, as "torch" matches the
        // one Mouse has brought. The first five pages hold the right thing and two wrong ones. The
        // camp is a single spot too large to carry, so that page gets its two wrong choices
        // through Or.
        return AskOnPages(Place.Forest, "panda",
            new QuestionPage("Who put out the moon? I can't see my feet!", "torch", Page(Place.Forest, Mood.Night,
                dark, Brought("sleeping bag", "rabbit", 700),
                Brought("torch", "mouse", 200, new Instead { of = dark }, Lights("panda", -640, 1.1f), Friend("mouse", 230, Pose.Wave, 1.2f).Shining()),
                Brought("compass", "fox", 0).Anywhere()),
                "Here are my feet. And Mouse!"),
            new QuestionPage("It's long, and you can make a knot in it.", "rope", AtTheRiver(
                Brought("compass", "fox", 700),
                Brought("rope", "jun", 260, Boat("canoe", 620, -60), Stroke("M -300 0 Q 0 90 300 20", 22, "#3D8BE8").At(-60, -90), Friend("🦛", 330, Pose.Cheer, 1.1f)),
                Brought("torch", "mouse", 0).Anywhere()),
                "The boat is tied to … a hippo!"),
            new QuestionPage("We're lost! Its needle always points north.", "compass", Page(Place.Forest,
                lost, Signpost(-250, Ground, "right?", "left?", "back?"),
                Brought("compass", "owl", 200, new Instead { of = lost }, Friend("fox", -620, Pose.PointUp, 1.1f), Friend("owl", 100, Pose.Carry, 1.1f, holds: Compass), Friend("🐻‍❄️", 420, Pose.Wave, 1).Comes(.4f)),
                Brought("map", "mouse", 760),
                Brought("torch", "bear", 0).Anywhere()),
                "There! The polar bear lives in the north."),
            new QuestionPage("It has two straps and lots of pockets.", "rucksack", Page(Place.Room,
                full, Brought("torch", "mouse", 60),
                Brought("rucksack", "fox", 600, new Instead { of = full }, Pic(Rucksack, 430, -60, 620), Friend("bear", -480, Pose.Cheer, 1.05f), Friend("🐈", 430, Pose.Sit, .6f, 200).Meant()),
                Brought("rope", "rabbit", 0).Anywhere()),
                "Everything is in it. And the cat is on it."),
            new QuestionPage("You can't take your bed. What do you take?", "sleeping bag", Page(Place.CampSite, Mood.Night,
                tired, Brought("rope", "fox", 700),
                Brought("sleeping bag", "panda", 130, new Instead { of = tired }, InBag("mei", -160, 1.2f), Pic("💤", 300, 300, 190)),
                Brought("torch", "mouse", 0).Anywhere()),
                "Good night, caterpillar!"),
            new QuestionPage("We sing there, we cook on a fire, and we sleep there, too.", "camp", Page(Place.Forest, Mood.Evening,
                alone,
                Spot("camp", 400, -60, 600, 560, AsOne(Pic("⛺", 240, -80, 330), Pic("⛺", 560, -80, 330), Pic("⛺", 400, 50, 340), Pic("campfire", 400, -190, 280).Floating()), Tents(400), Friend("fox", 130, Pose.Dance, .75f), Friend("panda", 620, Pose.Dance, .75f), Friend("mouse", 820, Pose.Dance, .75f), Pic("🎶", 400, 360, 190))),
                "Our camp! Come and dance, Owl.").Or("🏠", "🏫"));
    }
}
