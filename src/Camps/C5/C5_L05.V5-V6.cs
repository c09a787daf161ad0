/*
 * Builds two question scenes, V5 with two answers to a page and V6 with one missing word. A page
 * joins a line, the answer and a View, and the answer must be spelled like the keys of the things
 * or boards in that View. What follows a thing or a board in its call is shown once it is found.
 * There an Instead names a node of the same picture that has to go, which is why such nodes are
 * made first and kept in locals.
 */
namespace Kestova.Camps;

// What is soft dances, what is hard says plop, and Fox is never dry for long.
public sealed partial class C5_L05
{
    // Two of four are what somebody wants.
    public Node V5()
    {
        // Each of these is used twice, in the View and as the "of" of an Instead. It must be the
        // same object: a second Friend with equal arguments would be another node, and the first
        // would stay beside its replacement. Panda, for one, stands at -640 until the teddy is
        // found, and then a Panda with the teddy is at -640 instead. The pillow has no Instead, so
        // it leaves Panda as he is.
        Node tired = Friend("panda", -640, Pose.Stand, 1.2f, Feet), hungry = Friend("bear", 690, Pose.Hold, 1.15f, Feet, Walnut).Feels(Feeling.Sad),
            looks = Friend("mouse", -670, Pose.Think, 1.25f, Feet);
        // In the rain some are under umbrellas.
        static Node Dry(string who, float x) => Spot(who, x, -130, 420, 600, Friend(who, x, Pose.Shelter, .95f, Feet));
        // First comes how somebody stands in the rain, then what is seen when found. The puddle is
        // in both, since the caller adds only the dancer. The fox alone is sad about it. The touch
        // area is as big as that of Dry, so it gives nothing away, and at 420 wide it leaves
        // little room: -700 and -270 are 430 apart, and 300 and 720 exactly 420. Anybody moved
        // closer would overlap a neighbour.
        static Node Wet(string who, float x, params IEnumerable<IPiece?> found) => Spot(who, x, -130, 420, 600,
            AsOne([Oval(x, Feet + 5, 380, 60, "#7FCBF2"), Friend(who, x, Pose.Shrug, .95f, Feet).Feels(who == "fox" ? Feeling.Sad : Feeling.Happy), .. Drops(x, Feet, 1)]), [Oval(x, Feet + 5, 380, 60, "#7FCBF2"), Pic("💦", x - 170, 20, 300).Comes(.2f), Pic("💦", x + 170, 20, 300).Mirrored().Comes(.4f), .. found]);
        // The pages are made inside a function that By gets along with the part, but the three
        // nodes above are made outside it, so a second run would use the same nodes again. An
        // answer is two keys with a comma and no space. Effects are timed to the moves: the hammer
        // comes down at .3 + .15 = .45, where its tap and "💥" are, too. Bear's meal hangs on the
        // stone, and the hammer alone doesn't bring it.
        return By(new TwoTapPart { rightClip = "fx:right" }, () => AskOnPages(Place.Bedroom, "",
            new("Find two soft things.", "teddy,pillow", View(Place.Bedroom, Mood.Day, 1.4f, 200, 60, tired, Thing("clock", "⏰", -230, 350), Thing("car", "🚗", 470, 330),
                Thing("teddy", "🧸", 130, 380, new Instead { of = tired }, Friend("panda", -640, Pose.Hold, 1.2f, Feet, "🧸").Feels(Feeling.Content)),
                Thing("pillow", "pillow", 770, 330, Pic("pillow", 770, -260, 330).Bobs(0, 130, .1f).Bobs(0, 90, .7f), Pic("🪶", 640, 60, 200).Comes(.2f), Pic("🪶", 860, 170, 200).Comes(.4f)))),
            new("Bear can't open his nut. Find two hard things.", "stone,hammer", View(Place.Garden, Mood.Day, 1.5f, -200, 60, hungry, Thing("cake", "🍰", -780, 310), Thing("feather", "🪶", -120, 340),
                Thing("hammer", "🔨", -450, 340, Pic("🔨", -450, -257, 340).Turns(-50, .1f, .2f).Turns(10, .3f, .15f).Turns(-50, .6f, .2f).Turns(10, .8f, .15f).Sounds("fx:tap", .45f), Pic("💥", -560, -330, 200).Comes(.45f)),
                Thing("stone", "🪨", 240, 370, Pic("🪨", 240, -243, 370).Moves(430, 60, .1f, .3f).Moves(240, -243, .5f, .3f), Pic("💥", 560, -60, 260).Comes(.4f).Leaves(.9f),
                    new Instead { of = hungry }, Friend("bear", 690, Pose.Eat, 1.15f, Feet, Walnut).Feels(Feeling.Yummy)))),
            new("They fly high. Find them both.", "rocket,plane", View(Place.Hills, Mood.Evening, 1.3f, 0, 20, looks, Thing("car", "🚗", -290, 350), Thing("boat", "⛵", 430, 360),
                Thing("rocket", "🚀", 70, 400, Pic("🚀", 70, -230, 400).Moves(-330, 230, .1f, 1).Sounds("fx:whoosh", .1f), new Instead { of = looks }, Friend("mouse", -670, Pose.Cheer, 1.25f, Feet)),
                Thing("plane", "✈️", 760, 340, Pic("✈️", 760, -257, 340).Moves(560, 270, .1f, 1).Sounds("fx:whoosh", .1f)))),
            new("Oh, it's raining! Who is wet? Find two.", "fox,🐸", View(Place.Street, Mood.Rain, 1.4f, 0, 60, Dry("panda", -270), Dry("pip", 300),
                Wet("fox", -700, Friend("fox", -700, Pose.Dance, .95f, Feet).Feels(Feeling.Laughs)),
                Wet("🐸", 720, Friend("🐸", 720, Pose.Jump, .95f, Feet).Feels(Feeling.Laughs)))),
            new("Two are low down. Who are they?", "blue bird,snail", View(Place.Farm, Mood.Evening, 1.3f, 200, 0, Near("oak", 430, -60, 1150),
                Spot("red bird", "red bird", 300, 340, 260), Spot("owl", "🦉", 580, 330, 270),
                Spot("blue bird", -190, -250, 360, 340, Friend("🐦", -190, Pose.Stand, 1.2f, Feet), Friend("🐦", -190, Pose.Bow, 1.2f, Feet), Friend("🪱", -440, Pose.Cheer, .6f, Feet).Comes(.6f)),
                Spot("snail", -720, -250, 360, 340, Friend("🐌", -720, Pose.Stand, 1, Feet), Friend("🐌", -720, Pose.Cheer, 1, Feet))))));
    }

    // A word is read, and somebody is it.
    public Node V6()
    {
        // This is a function because two are needed: one that is there from the start, and one
        // that flies off in its place. Mouse and balloon are one node, so a single move lifts both
        // by 350 and the string stays in the hand.
        static Node WithBalloon() => AsOne(Pic("🎈", -118, -31, 231), Friend("mouse", -240, Pose.PointUp, .7f, Feet).Feels(Feeling.Surprised));
        // These are kept for the Insteads below. The fox is a whole WetFox, so puddle and drops go
        // with him as he gets dry, and the bird's "💤" goes when the bird wakes up. The feathers
        // are centred on the bird at -330: for i from 0 to 3 their x is -525, -395, -265 and -135.
        Node pip = Friend("pip", -60, Pose.Stand, 1.25f, Feet).Feels(Feeling.Happy), fox = WetFox(-300, 1.25f, Feet, Pose.Stand, Feeling.Happy), tired = Friend("mouse", -560, Pose.Stand, 1.2f, Feet).Feels(Feeling.Tired),
            bird = AsOne([.. new[] { -38f, 20, 70, -80 }.Select((angle, i) => Pic("🪶", -330 + (i - 1.5f) * 130, -330 + i % 2 * 30, 480).Turned(angle)),
                Friend("🐦", -330, Pose.Sit, 1.3f, -330).Feels(Feeling.Asleep), Pic("💤", -60, 130, 220)]), light = WithBalloon(), tall = Pic("🦒", -330, 0, 900);
        // The word in brackets, the answer, the first argument of Boards and one of the three
        // boards must be the same word. The right board changes its place from page to page, so
        // that the place is no hint. The last string of a page tells what the picture has just
        // shown: on the first one Fox stays as he is, and it is Pip who is replaced by a wet Pip.
        return AskOnPages(Place.Hills, "panda",
            new("Fox is coming out of the lake. He's all [wet].", "wet", View(Place.Park, 1.3f, 0, 40, [WetFox(-620, 1.15f, Feet, Pose.Stand, Feeling.Happy), pip, .. Boards("wet", ["dry", "wet", "warm"],
                new Instead { of = pip }, Friend("pip", -60, Pose.Shrug, 1.25f, Feet).Feels(Feeling.Sad), AsOne(Drops(-60, Feet, 1.2f)), Pic("💦", -340, -60, 330).Comes(.1f).Leaves(1.2f))]), "Fox is shaking his tail. Now Pip is wet, too!"),
            new("The sun is shining on Fox. He's getting [dry].", "dry", View(Place.Meadow, 1.4f, 0, 40, [Pic("🌞", -640, 250, 260), fox, .. Boards("dry", ["dry", "wet", "cold"],
                new Instead { of = fox }, Friend("fox", -350, Pose.Mouth, 1.2f, Feet).Feels(Feeling.Scared), Friend("🐘", 900, Pose.Stand, 1.3f, Feet).Moves(170, Feet, .1f, 1))]), "Fox is dry, but Elephant is coming!"),
            new("Mouse wants to sit down. But this stone is so [hard]!", "hard", View(Place.Hills, Mood.Evening, 1.5f, 0, 60, [tired, Pic("🪨", -80, -230, 480), .. Boards("hard", ["soft", "wet", "hard"],
                new Instead { of = tired }, Friend("mouse", -80, Pose.SitOnTheGround, 1.2f, -85).Feels(Feeling.Happy).Meant())]), "The stone is hard, but it's a good chair."),
            new("The little bird sleeps on feathers. They are so [soft].", "soft", View(Place.Forest, Mood.Night, 1.6f, 0, 60, [bird, .. Boards("soft", ["soft", "hard", "wet"],
                new Instead { of = bird }, Friend("🐦", -460, Pose.Cheer, 1.3f, Feet), Pic("🪶", 60, 500, 430).Moves(-60, 160, .1f, .6f).Moves(-230, -160, .7f, .6f))]), "Hee hee! The soft feather is tickling the bird."),
            new("Hold on, Mouse! The balloon wants to fly [high].", "high", View(Place.Hills, 1.2f, 0, 20, [Friend("bear", -640, Pose.Stand, .8f, Feet), light, .. Boards("high", ["low", "high", "near"],
                new Instead { of = light }, WithBalloon().Moves(0, 350, .1f, 1.8f))]), "Hello up there! You're very high up!"),
            new("Where's the ant? Look down, Giraffe! She's very [low] down.", "low", View(Place.Zoo, Mood.Evening, 1.3f, 0, 20, [tall, Friend("🐜", 170, Pose.Cheer, .5f, Feet), .. Boards("low", ["high", "near", "low"],
                new Instead { of = tall }, Friend("🦒", -330, Pose.Bow, 1.7f, Feet))]), "Hello! Now Giraffe's head is low, too."));
    }
}
