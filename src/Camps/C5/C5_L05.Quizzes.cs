/*
 * Builds three quizzes about wet, dry, hard, soft, high and low things. V5 asks for two things out
 * of four, V6 for the word missing in a sentence, and V8 for the answer to a riddle. The answers
 * are plain strings that must equal the name of a thing or board on the same page. What a right
 * answer sets off is listed with that thing or board, as moves, sounds and pictures with start
 * times.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What is soft dances, what is hard says plop, and Fox is never dry for long.
public sealed partial class C5_L05
{
    /// <summary>
    /// The centre is .45 of the size above Foot, so big and small things stand on one line. V8
    /// draws some of them again with the height written out, such as -216 for the feather of 430
    /// and -248 for the stone of 360. Both fit a Foot of about -410, and must follow if Foot or the
    /// .45 changes.
    /// </summary>
    static Node Thing(string name, Sprite look, float x, float size, params IEnumerable<IPiece?> does) => Spot(name, look, x, Foot + size * .45f, size, does);

    // Two of four belong together.
    public Node V5()
    {
        // Resting and playing pictures share these numbers, so a thing doesn't jump when it begins
        // to move.
        const float y = -220, size = 400;
        // Two pictures are made: one that rests, and a fresh one for does to move, so the moves
        // don't touch the resting one.
        static Node One(string name, Sprite look, Func<Node, Node> does, params IEnumerable<IPiece?> more) => Playing(name, 0, y, size, size, Pic(look, 0, y, size), [does(Pic(look, 0, y, size)), .. more]);
        // The There strings below use the index in this array: "2,0,3,1" puts out stone, feather,
        // hammer and teddy. A thing added in the middle would shift them. The hammer shows how
        // times fit: it swings back from .1 to .3, comes down by .45, and taps just then.
        Node[] things =
        [
            One("feather", "🪶", it => it.Moves(60, 130, .1f, .5f).Moves(-60, 0, .6f, .5f)),
            One("teddy", "🧸", it => it.Bobs(0, 80, .1f).Bobs(0, 80, .7f), Pic("❤️", 130, 60, 130).Comes(.3f)),
            One("stone", "🪨", it => it.Bobs(0, 200, .1f, .25f), Pic("💥", 0, -330, 200).Comes(.6f)),
            One("hammer", "🔨", it => it.Turns(-50, .1f, .2f).Turns(10, .3f, .15f).Turns(-50, .6f, .2f).Turns(10, .8f, .15f).Sounds("fx:tap", .45f)),
            One("kite", "🪁", it => it.Moves(90, 260, .1f, 1)),
            One("plane", "✈️", it => it.Moves(200, 330, .1f, 1).Sounds("fx:whoosh", .1f)),
            One("whale", "🐳", it => it.Wobbles(8, .1f), Pic("💦", 0, 40, 260).Comes(.2f).Sounds("fx:splash", .2f)),
            One("fish", "🐟", it => it.Bobs(0, 260, .1f, .4f), Pic("💦", 0, -330, 200).Comes(.8f)),
        ];
        // Who waits for the things stands on a box and looks over them.
        static Node Behind(string who, Pose pose) => AsOne(Pic("📦", 0, -200, 340), Friend(who, 0, pose, pose == Pose.Shelter ? .74f : .88f, -66).Floating().Meant());
        (string Line, string Answer, string There, Backdrop Where, Node Who)[] asked =
        [
            ("Find two soft things.", "feather,teddy", "2,0,3,1", new(Place.Bedroom), Behind("fox", Pose.Think)),
            ("They are hard, and they can't fly.", "stone,hammer", "3,0,5,2", new(Place.Garden), Behind("panda", Pose.Head)),
            ("They fly high. Find them both.", "kite,plane", "4,2,1,5", new(Place.Hills), Behind("mouse", Pose.PointUp)),
            ("Who is wet? Find two animals.", "whale,fish", "1,6,7,0", new(Place.Beach), Behind("fox", Pose.Shelter)),
            ("One is for nails, and one is from a bird.", "hammer,feather", "0,1,4,3", new(Place.Farm, Mood.Evening), Behind("🐘", Pose.Cheer)),
        ];
        // Questions, backdrops and rows come from the one asked array, so they keep step. Both
        // names in an answer must be in the row of that question, as feather 0 and teddy 1 are in
        // "2,0,3,1". The four things stand at -690, -230, 230 and 690, which leaves 60 between
        // pictures of 400. The water is added for the beach, after the figure, and is null
        // elsewhere.
        return new TwoTapPart { rightClip = "fx:right" }.LooksFor(Place.Beach,
            [
                WithEachQuestion(asked.Select(a => AsOne(Landscape(a.Where, 1.3f, 0, 40), a.Who,
                    a.Where.Place == Place.Beach ? Oval(0, -375, 980, 230, "#A6E4F8", "#4FB6EA").Edged(18, Color.White) : null))),
                new Node("turns") { With = { new AFewAtATime { things = things, now = [.. asked.Select(a => a.There)], from = -690, step = 460 } } },
            ],
            things, [.. asked.Select(a => (a.Line, a.Answer))]);
    }

    // A word is read, and somebody is it.
    public Node V6()
    {
        // The page needs two of these, so it is a function: one waits, kept in light, and a second
        // one rises. Mouse and balloon are one node, so moving it to 0, 230 lifts them together.
        static Node WithBalloon() => AsOne(Pic("🎈", -65, 125, 330).Floating(), Friend("mouse", -240, Pose.PointUp, 1, Foot).Feels(Feeling.Surprised).Floating());
        // Each of these nodes is used twice, on its page and as the of in Instead, and both must
        // be the same object. The nest in bird is made of four feathers at x -525, -395, -265 and
        // -135, with the second and fourth 30 higher.
        Node pip = Friend("pip", -60, Pose.Stand, 1.25f, Foot).Feels(Feeling.Happy), fox = Friend("fox", -300, Pose.Stand, 1.25f, Foot).Feels(Feeling.Happy), tired = Friend("mouse", -560, Pose.Stand, 1.2f, Foot).Feels(Feeling.Tired),
            bird = AsOne([.. new[] { -38f, 20, 70, -80 }.Select((angle, i) => Pic("🪶", -330 + (i - 1.5f) * 130, -330 + i % 2 * 30, 480).Floating().Turned(angle)),
                Friend("🐦", -330, Pose.Sit, 1.3f, -330).Feels(Feeling.Asleep).Floating(), Pic("💤", -60, 130, 220).Floating()]), light = WithBalloon(), tall = Pic("🦒", -330, 0, 900);
        // The word in brackets, the answer after it and the first argument of Boards are the same
        // word, and it must be among the three choices. What follows the choices is the little
        // scene for the right word, with Instead naming who gives up his place.
        return AskOnPages(Place.Hills, "panda",
            new("Fox comes out of the lake. He's all [wet].", "wet", At(Place.Park, 1.3f, 0, 40, [WetFox(-620, 1.15f, Foot, Pose.Stand, Feeling.Happy), pip, .. Boards("wet", ["dry", "wet", "high"],
                new Instead { of = pip }, Friend("pip", -60, Pose.Shrug, 1.25f, Foot).Feels(Feeling.Sad), AsOne(Drops(-60, Foot, 1.2f)), Pic("💦", -340, -60, 330).Comes(.1f).Leaves(1.2f))]), "Fox shakes his tail. Now Pip is wet, too!"),
            new("The sun is shining on Fox. Soon he'll be [dry].", "dry", At(Place.Meadow, 1.4f, 0, 40, [Pic("🌞", -640, 250, 260), fox, .. Boards("dry", ["dry", "hard", "low"],
                new Instead { of = fox }, Friend("fox", -480, Pose.Mouth, 1.2f, Foot).Feels(Feeling.Scared), Friend("🐘", 900, Pose.Stand, 1.3f, Foot).Moves(170, Foot, .1f, 1))]), "Fox is dry, but Elephant is coming!"),
            new("Mouse wants to sit down. But this chair is so [hard]!", "hard", At(Place.Hills, 1.5f, 0, 60, [tired, Pic("🪨", -80, -230, 480), .. Boards("hard", ["soft", "wet", "hard"],
                new Instead { of = tired }, Friend("mouse", -80, Pose.Sit, 1.2f, -60).Feels(Feeling.Happy).Meant())]), "The stone is hard, but it's a good chair."),
            new("The little bird sleeps on feathers. They are so [soft].", "soft", At(Place.Forest, 1.6f, 0, 60, [bird, .. Boards("soft", ["soft", "high", "dry"],
                new Instead { of = bird }, Friend("🐦", -460, Pose.Cheer, 1.3f, Foot), Pic("🪶", 60, 500, 430).Floating().Moves(-60, 160, .1f, .6f).Moves(-230, -160, .7f, .6f))]), "The bird is looking for its soft feather."),
            new("Hold on, Mouse! The balloon wants to fly [high].", "high", At(Place.Hills, 1.2f, 0, 20, [Friend("bear", -640, Pose.Stand, 1.15f, Foot), light, .. Boards("high", ["low", "high", "hard"],
                new Instead { of = light }, WithBalloon().Moves(0, 230, .1f, 1.8f))]), "Hello up there! You are very high."),
            new("Where's the ant? Look down, Giraffe! She's very [low].", "low", At(Place.Zoo, 1.3f, 0, 20, [tall, Friend("🐜", 170, Pose.Cheer, .5f, Foot), .. Boards("low", ["wet", "soft", "low"],
                new Instead { of = tall }, Friend("🦒", -330, Pose.Bow, 1.7f, Foot))]), "Hello down there! You are very low down."));
    }

    public Node V8()
    {
        // As in V6, frog, walks, small, dusty and wet each stand on a page and in its Instead as
        // one object. blows has no Instead and stays as it is.
        Node blows = Friend("pip", -640, Pose.Shout, 1.2f, Foot).FacingRight(), frog = Friend("🐸", -640, Pose.Sit, 1.1f, Foot).Feels(Feeling.Sad), walks = Friend("fox", -640, Pose.Stand, 1.15f, Foot).FacingRight(),
            small = Friend("mouse", -640, Pose.Stand, 1.2f, Foot), dusty = Friend("fox", -640, Pose.Wave, 1.15f, Foot), wet = WetFox(-640, 1.15f, Foot);
        // Each riddle puts out three things, and its answer is the name of the last one. The times
        // in a scene hang together: the kite flies on to -160, 330 from 1 to 1.9, Mouse is pulled
        // along in the same time, and the cord appears at 1.9, when both have stopped. The hole is
        // drawn in two layers, with the rim after Fox, so he looks out of it.
        var quiz = AskOnPages(Place.River, "rabbit",
            new("Blow! It's so soft that it dances.", "feather", At(Place.Meadow, 1.3f, 0, 40, blows, Thing("stone", "🪨", -170, 330), Thing("hammer", "🔨", 280, 340),
                Thing("feather", "🪶", 720, 430, Pic("🪶", 720, -216, 430).Moves(560, 130, .1f, .5f).Moves(780, 230, .6f, .5f).Moves(600, 60, 1.1f, .5f)))),
            new("It's hard, and in the pond it says plop.", "stone", At(Place.Park, 1.2f, 0, 100, HighGround.Pond(-560, -300, 700, 260), Thing("feather", "🪶", 60, 360), Thing("teddy", "🧸", 760, 340),
                Thing("stone", "🪨", 420, 360, Pic("🪨", 420, -248, 360).Moves(-60, 260, .1f, .4f).Moves(-560, -250, .5f, .3f).Leaves(.85f),
                    Pic("💦", -560, -100, 420).Comes(.8f).Sounds("fx:splash", .8f), Friend("🐸", -560, Pose.Jump, 1, -250).Comes(.9f)))),
            new("Who sings high up in the tree?", "red bird", At(Place.Hills, 1.2f, 0, -100, Near("oak", 60, -110, 1050), Spot("blue bird", "🐦", -560, -290, 280, b => b), Spot("snail", "🐌", 700, -290, 300, b => b),
                Spot("red bird", "red bird", 60, 330, 290, b => b.Bobs(0, 50, .1f).Bobs(0, 50, .8f), Pic("🎶", 290, 360, 190).Comes(.2f)))),
            new("Frog likes to be wet. What does he want?", "rain", At(Place.Garden, 1.4f, 0, 40, frog, Spot("sun", "🌞", -120, 200, 340, s => s), Thing("towel", "towel", 700, 380),
                Spot("rain", "🌧️", 330, 200, 400, c => c.Moves(-640, 280, .1f, .6f), new Instead { of = frog }, Friend("🐸", -640, Pose.Cheer, 1.1f, Foot).Feels(Feeling.Laughs), AsOne(Drops(-640, Foot, 1.1f))))),
            new("It's deep, and Fox mustn't fall in.", "hole", At(Place.Forest, 1.3f, 0, 40, walks, Thing("stone", "🪨", 270, 340), Thing("mushroom", "brown-mushroom", 720, 300),
                Spot("hole", -190, -320, 420, 260, Pic("🕳️", -190, -330, 440).Floating(), new Instead { of = walks },
                    Friend("fox", -190, Pose.Cheer, 1, -560).Feels(Feeling.Surprised).Meant(), Pic("rim of a hole", -190, -330, 440).Floating()))),
            new("It's dry here. Who likes that?", "cactus", At(Place.Desert, 1.2f, 0, 20, Thing("fish", "🐟", -560, 360), Thing("frog", "🐸", 680, 360),
                Thing("cactus", "🌵", 60, 620, Pic("🌵", 60, -131, 620).Wobbles(5, .1f), Pic("🕶️", 60, -20, 260).Floating().Comes(.2f), Pic("🌺", 110, 190, 170).Floating().Comes(.5f)))),
            new("Who looks for worms, low in the grass?", "blue bird", At(Place.Farm, 1.2f, 0, 0, Near("oak", 600, -60, 900), Spot("red bird", "red bird", 600, 310, 260, b => b), Thing("giraffe", "🦒", -620, 800),
                Spot("blue bird", 30, -250, 360, 340, Friend("🐦", 30, Pose.Stand, 1.2f, Foot), Friend("🐦", 30, Pose.Bow, 1.2f, Foot), Friend("🪱", -230, Pose.Cheer, .7f, Foot).Comes(.6f)))),
            new("Hold the string! It wants to fly high.", "kite", At(Place.Beach, 1.3f, 0, 40, small, Thing("teddy", "🧸", -170, 350), Thing("stone", "🪨", 280, 330),
                Thing("kite", "🪁", 720, 430, Pic("🪁", 720, -216, 430).Moves(-330, 130, .1f, .8f).Moves(-160, 330, 1, .9f), new Instead { of = small },
                    Friend("mouse", -640, Pose.PointUp, 1.1f, Foot).Moves(-520, -190, 1, .9f).Feels(Feeling.Surprised).Meant(), Cord(Color.White, 7, new(-334, 215), new(-230, 290)).Appears(1.9f)))),
            new("Whose nose can wash Fox?", "elephant", At(Place.Zoo, 1.2f, 0, 20, dusty, Thing("snail", "🐌", -180, 330), Thing("mouse", "🐁", 800, 230),
                Thing("elephant", "🐘", 360, 640, Friend("🐘", 360, Pose.Cheer, 1.35f, Foot), Pic("jet of water", -190, 80, 560).Floating().Appears(.2f).Sounds("fx:splash", .2f),
                    new Instead { of = dusty }, Friend("fox", -640, Pose.Dance, 1.1f, Foot).Feels(Feeling.Laughs)))),
            new("Fox is wet. What makes him dry?", "towel", At(Place.Bathroom, 1.3f, 0, 40, wet, Thing("watering can", "watering-can", -150, 350), Thing("fish", "🐟", 720, 320),
                Thing("towel", "towel", 290, 430, new Instead { of = wet }, Friend("fox", -640, Pose.Cheer, 1.15f, Foot).Feels(Feeling.Laughs), Pic("✨", -480, 200, 230).Comes(.2f))).Bare()));
        // The quiz goes in first and the closing picture second; fox is the speaker of the last
        // words.
        return WithCounter(quiz, At(Place.Meadow, 1.2f, 0, 20, Friend("🐘", 330, Pose.Stand, 1.9f, -430), Friend("fox", -500, Pose.Hold, 1.15f, Foot, "☂️").Feels(Feeling.Happy).FacingRight()))
            .Ends("fox", "I'm dry! Hello, Elephant. Oh no!");
    }
}
