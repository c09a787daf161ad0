/*
 * Builds three parts of the lesson: V5 shows six rooms with a sentence for each, V6 asks which
 * thing somebody needs, and V7 asks whose shadow falls on a curtain. In V5 one row holds a
 * sentence, the node that acts and its room, and what the part needs is drawn from these rows in
 * one order. In V6 and V7 a question names its answer by a string that must equal the name of a
 * Spot or Thing in its own view, and Then adds the scene that follows. InHisChair and Snoring
 * supply the sleeper, whom At and Larger fit into a scene.
 */
using static Kestova.Camps.OnTheGround;

namespace Kestova.Camps;

// The family's house: open like a doll's house by day, and with lit windows in a night of snow.
public sealed partial class C2_L13
{
    /// <summary>Hops, sways or goes to and fro as soon as it may, on and on.</summary>
    static Node Lively(string who, float x, float y, Pose pose, Moves how, float by, float length, float size = .6f)
    {
        // Binds who and how, so that the tracks below differ in their keys alone.
        Track Of(params (float, float)[] keys) => Track.Of(who, how, keys);
        // One round goes out, home, out again and home, a quarter of length for each. Jun, with
        // 150 and 1.6, is at 150 at .4, at 0 at .8, at -150 at 1.2 and at 0 at 1.6. For Y the
        // second swing keeps its sign, so the baby hops twice a round and doesn't sink below where
        // she stands. First and last key are both 0, or the loop would jump.
        return Group($"lively {who}", x, y, 0, 0, Friend(who, 0, pose, size, 0), new Animator
        {
            Motions =
            [
                new() { Name = "still", Length = .1f, Tracks = [Of((0, 0))] },
                new()
                {
                    Name = "lively",
                    When = "anim",
                    Length = length,
                    Loop = true,
                    Tracks = [Of((0, 0), (length / 4, by), (length / 2, 0), (length * .75f, how == Moves.Y ? by : -by), (length, 0))],
                },
            ],
        });
    }

    /// <summary>
    /// To add a room, add one row to items: sentences, clips, acting nodes and pages are all taken
    /// from it, so that the same index means the same room in each.
    /// </summary>
    public Node V5()
    {
        // Empty marks for the moves of Mum and the dog to aim at. They stand on the same pages as
        // the two, so they share their coordinates. With its middle on the mark at 60, the dog,
        // 620 wide, reaches to 370, just short of the ball, which begins at 600 - 215 = 385.
        Node stove = Group("at the stove", 130, -430, 0, 0), ball = Group("at the ball", 60, -200, 0, 0);
        var mum = Friend("mum", 390, Pose.Hold, 1.25f, -430, "🥕");
        // Her mark is 260 to the left of where she starts, on the side of the pot.
        mum.Add(new C2_L13_V5_Move { target = stove });
        // The picture starts on frame 0 and CharAnim starts disabled, so the legs keep still until
        // something enables it. Four frames at .11 make a round of .44.
        var dog = Group("dog", -600, -200, 620, 620, new Picture("dog runs 0"), new CharAnim
        {
            charSprites = [.. Enumerable.Range(0, 4).Select(i => (Sprite?)$"dog runs {i}")],
            anim_interval = .11f,
            Enabled = false,
        },
            new C2_L13_V5_Move { target = ball, time1 = 1.8f, isAnimStop = true, lastSprite = "🐕" });
        // Kept in a variable because one and the same node is handed to the Grandfather component
        // and laid on the library page, there inside Later.
        var nap = Big("💤", 520, 290, 260);
        // Four whole pictures of him on one spot, in the order in which he drops off: reading,
        // mouth open, asleep, asleep and leaning. The first is the only one not wrapped in Later.
        var grandpa = Group("grandpa", 0, 0, 0, 0, new C2_L13_V5_Grandfather { endGrandObj = nap },
            Frame(Pose.Hold, false, 0, "📰"), Later(Frame(Pose.Mouth, false, 0)), Later(Frame(Pose.Sit, true, 0)), Later(Frame(Pose.Sit, true, -8)));
        // These three need no component of their own, as the loop in Lively does the work. Jun's
        // group stands at -170 and he goes 150 to either side, so he sweeps between -320 and -20.
        Node dad = Lively("dad", -330, -430, Pose.Sing, Moves.Turn, 5, 1, 1.25f), jun = Lively("jun", -170, -430, Pose.Sweep, Moves.X, 150, 1.6f, 1.35f), baby = Lively("👶🏻", -60, -165, Pose.Dance, Moves.Y, 70, .9f, 1.15f);
        (string Line, Node Acts, Node Page)[] items =
        [
            ("Mum is making soup. The carrot is going into the pot.", mum, View(Place.Kitchen, 1.5f, -200, 60,
                Near("small stove", -300, -230, 480), Pic("pot", -300, 60, 360), stove, mum,
                // It was the rabbit's carrot.
                Friend("🐇", 790, Pose.Sit, 1.15f, -430).Feels(Feeling.Surprised).Does(Pose.Jump, 2.8f).Moves(540, -430, 2.8f, 1.8f)).Bare(Furnishing.Fridge)),
            ("Dad is singing a song.", dad, View(Place.Farm, Mood.Evening, 1.5f, 0, 60, dad,
                Friend("🐑", 180, Pose.Cheer, 1, -330), Friend("🐑", 760, Pose.Cheer, 1, -330), Friend("🐑", 470, Pose.Cheer, 1.2f, -430))),
            // The floor is never clean.
            ("Jun is sweeping the floor.", jun, View(Place.LivingRoom, 1.5f, 200, 60,
                AsOne(Enumerable.Range(0, 4).Select(i => Pic("🐾", 820 - i * 130, -330 - i % 2 * 70, 120).Comes(.4f + i * .4f))),
                jun, Friend("🐕", 700, Pose.Sit, 1.1f, -280).Feels(Feeling.Laughs))),
            ("The baby is dancing.", baby, View(Place.Bedroom, Mood.Evening, 1.5f, 0, 60, Near("bed", 0, -190, 1000), baby,
                Pic("pillow", -660, -330, 330).Bobs(0, 120, .3f, .5f).Bobs(0, 120, 1.5f, .5f).Bobs(0, 120, 2.7f, .5f),
                Pic("white feather", 450, 190, 170).Wobbles(20, .3f).Wobbles(20, 1.3f),
                Pic("white feather", -330, 300, 130).Wobbles(20, .6f).Wobbles(20, 1.6f)).Bare()),
            ("The dog is running to the ball.", dog, View(Place.Garden, 1.4f, 0, 60, ball, Pic("⚽", 600, -230, 430), Friend("🐈", 600, Pose.Sleep, .85f, -45).Floating(), dog)),
            ("And Grandpa is reading. Oh! Sleep well, Grandpa!", grandpa, View(Place.Library, Mood.Night, 1.5f, 200, 60,
                Pic("soft light", 60, 0, 1300), grandpa, Later(nap), Friend("mei", -620, Pose.Hush, 1.3f, -520).FacingRight(), Friend("🐁", 560, Pose.Sit, .8f, -430)).Bare()),
        ];
        // Three arrays from the same rows. Mei speaks the clips, whoever is acting.
        var part = new C2_L13_V5
        {
            contents = [.. items.Select(i => i.Line)],
            clips = [.. items.Select(i => Spoken(i.Line, "mei"))],
            objs = [.. items.Select(i => i.Acts)],
        };
        // The pages go in whole and in the order of items; OneRoomIsSeen sits on the group that
        // holds them.
        return Scene(part, Group("rooms", 0, 0, World.Width, World.Height, [new OneRoomIsSeen(), .. items.Select(i => i.Page)]));

        // Place and zoom are set here alone, so that he and his chair don't shift when one picture
        // gives way to the next.
        static Node Frame(Pose pose, bool asleep, float lean, Sprite? holds = null) => Larger(InHisChair(0, pose, asleep, lean, holds).At(60, -430), 1.3f);
    }

    /// <summary>
    /// Everything is measured by size: for 240 the white is 240 by about 149 and the yolk about 101
    /// by 72. Both are drawn around 0, 0 and placed as one, so a later Moves takes the yolk along.
    /// </summary>
    static Node FriedEgg(float x, float y, float size) => AsOne(Oval(0, 0, size, size * .62f, "#FFFFFF", "#EAE6DC"), Oval(0, size * .06f, size * .42f, size * .3f, "#FFD24A", "#F5A623")).At(x, y);

    // Wherever they want something, his chair goes along, and nothing wakes him.
    public Node V6()
    {
        // Whoever begs stands at the left edge and looks right, towards the things to choose from.
        static Node Wants(string who, float y = NearFeet) => Friend(who, -620, Pose.Beg, 1.2f, y).FacingRight();
        // The box ends at -330 + 170 = -160 and the oval covers that edge. A thing of size 330 at
        // height 10 has its foot at -155, so it stands on the oval.
        static Node Plinth(float x) => AsOne(Box(x, -330, 250, 340, 30, "#C98BE0", "#8E55B0"), Oval(x, -165, 290, 80, "#F0D2FA", "#D6A8E8"));

        // The right thing carries its own picture once more, at the place where it already stands;
        // if you move or resize one, change both. In the scenes that follow, times must join up:
        // the egg flies from .1 for .3 to the top of its arc, and its second move starts at .4 and
        // ends at x 400, where Grandpa sits.
        return AskOnPages(Place.LivingRoom, "mei",
            new QuestionPage("Grandpa wants to sit down. Find his chair.", "chair", View(Place.LivingRoom, 1.4f, 0, 60, Wants("grandpa").Feels(Feeling.Tired),
                Spot("bed", "🛏️", -150, -200, 430), Thing("chair", SoftChair, 290, 540, Pic(SoftChair, 290, -156, 540)), Spot("bath", "🛁", 745, -210, 430)).Bare(),
                "Sleep well, Grandpa!").Then(View(Place.LivingRoom, Mood.Evening, 1.8f, 300, 100, Larger(Snoring(0).At(100, -560), 1.6f),
                    Friend("🐈", -560, Pose.Sleep, 1.1f, -430), Friend("🐕", 690, Pose.Sleep, 1, -430)).Bare()),
            new QuestionPage("<by=mum>I want to cook an egg. Find the pan.", "pan", View(Place.Kitchen, 1.5f, 200, -60, Friend("mum", -610, Pose.Think, 1.15f, -340).FacingRight(), TableEdge(-230),
                Spot("teapot", "🫖", -110, -120, 360), Spot("pan", "frying-pan", 300, -130, 430, [Pic("frying-pan", 300, -130, 430)]), Spot("pot", "pot", 730, -130, 380)).Bare(Furnishing.Fridge),
                "Oh no! Where is the egg?").Then(View(Place.Kitchen, 1.7f, -200, 60, Friend("mum", -470, Pose.Hold, 1.4f, -480, "frying-pan").Feels(Feeling.Surprised).FacingRight(),
                    Larger(InHisChair(0, asleep: true).At(400, -540), 1.45f), FriedEgg(-200, 100, 330).Moves(100, 450, .1f, .3f).Moves(400, 385, .4f, .3f)).Bare()),
            new QuestionPage("Jun wants to sweep the floor. What does he need?", "broom", View(Place.Bedroom, 1.5f, 0, 60, Wants("jun"),
                Plank(290, -190, 1180, 60), Spot("bucket", "🪣", -110, 10, 380), Spot("broom", "🧹", 290, 45, 460, [Pic("🧹", 290, 45, 460)]), Spot("sponge", "🧽", 700, 0, 360)).Bare(),
                "Stop, Jun! That's Grandpa!").Then(View(Place.Street, Mood.Evening, 1.5f, 0, 60, Friend("jun", 600, Pose.Sweep, 1.35f, -430), Pic("💨", 240, -230, 330),
                    AsOne(Larger(InHisChair(0, asleep: true, lean: 7).At(0, 0), 1.1f), Box(0, -20, 620, 44, 22, Color.Red), Oval(-190, -60, 90, 90, "#FFD24A", "#F5A623"), Oval(190, -60, 90, 90, "#FFD24A", "#F5A623")).At(40, -270).Moves(-360, -270, .1f, 1.2f))),
            new QuestionPage("Grandma wants to dance. Find her red shoes.", "shoes", View(Place.Party, Mood.Evening, 1.4f, -200, 60, Wants("grandma"),
                Plank(290, -330, 1220, 50), Spot("boots", "rubber-boots", -110, -150, 350), Spot("shoes", Pair, 290, -130, 430, [Pic(Pair, 290, -130, 430)]), Spot("slippers", "slippers", 700, -150, 340)).Bare(),
                "Now the chair can dance, too!").Then(View(Place.Party, Mood.Evening, 1.6f, 200, 60, Spotlight(-300), Friend("grandma", -300, Pose.Dance, 1.4f, -440).Dressed(shoes: Color.Red).Feels(Feeling.Laughs),
                    Larger(InHisChair(0, asleep: true).At(440, -430), 1.25f).Turned(-9).Bobs(0, 110, .2f, .4f).Bobs(0, 110, 1, .4f).Bobs(0, 110, 1.8f, .4f)).Bare()),
            new QuestionPage("Dad wants to sing. What does he need?", "microphone", View(Place.Theatre, Mood.Evening, 1.3f, 0, 60, Wants("dad"), Plinth(-110), Plinth(290), Plinth(690),
                Spot("drum", "🥁", -110, 10, 330), Spot("microphone", "🎤", 290, 10, 330, [Pic("🎤", 290, 10, 330)]), Spot("trumpet", "🎺", 690, 10, 330)),
                "Dad is singing, and Grandpa is snoring!").Then(View(Place.Theatre, Mood.Night, 1.6f, 0, 60, Spotlight(-330), Spotlight(380), Friend("dad", -330, Pose.Hold, 1.35f, -430, "🎤").Feels(Feeling.Sings).FacingRight(),
                    Larger(Snoring(0).At(380, -430), 1.2f), Pic("🎶", -30, 330, 220).Comes(.3f))),
            new QuestionPage("Mei wants to read. Find her book.", "book", View(Place.Bedroom, Mood.Night, 1.4f, 200, 60, Pic("soft light", 300, -100, 1300), Wants("mei").Wears(Clothes.Pyjamas),
                Thing("ball", "⚽", -110), Thing("book", "📕", 290, 350, Pic("📕", 290, -242, 350)), Thing("teddy", "🧸", 700, 430)).Bare(),
                "It's a book about the sea.").Then(View(Place.Sea, Mood.Night, 1.3f, 0, 40, Glowing("🌕", -640, 270, 260), OnTheSea(), Flat("wave", 0, -450, 2000, 260, "#3A7BD0", 0))));
    }

    /// <summary>
    /// The order makes the layers: the whole boat, then the two in it, then its front, which covers
    /// their laps. Both boat pictures need the same place and size, and AsOne lets the waves rock
    /// everything together.
    /// </summary>
    static Node OnTheSea() => AsOne(
        Near("rowing boat", 0, -250, 1500),
        Larger(Snoring(0).At(300, -330), 1.15f),
        Friend("mei", -260, Pose.Read, 1.25f, -330).Wears(Clothes.Pyjamas),
        Near("rowing boat front", 0, -250, 1500)).Wobbles(2, .2f).Wobbles(2, 1.4f);

    // Jun is out in the snow and sees shadows on three curtains. Whoever he finds is seen in the room, and he at its window.
    public Node V7()
    {
        // Turns the word for an act into the picture whose outline is seen. Asleep he needs the
        // painted picture, since the chair belongs to his shadow. Mei with her broom is the
        // default, so a word not listed here shows her too.
        static Sprite Who(string act) => act switch
        {
            "cook" => Doing("mum", Pose.Cook),
            "dance" => Doing("👶🏻", Pose.Dance),
            "sing" => Doing("dad", Pose.Sing),
            "read" => Doing("grandma", Pose.Read),
            "sleep" => AsleepInIt,
            _ => Doing("mei", Pose.Sweep),
        };
        // Select hands over the position in the list as place, so the windows stand from left to
        // right as they are written.
        static Node Window(string act, int place)
        {
            // Windows stand at -625, 0 and 625, and being 600 wide they leave 25 between them. The
            // cook is drawn smaller, and size / 2 - 325 keeps every foot at -325: the middle is at
            // -45 for 560 and at 5 for 660.
            var (x, size) = ((place - 1) * 625, act == "cook" ? 560 : 660);
            // What they hold lets some light through.
            var shadow = AsOne(Pic(Silhouette(Who(act), "#452A63"), act == "sweep" ? 20 : 0, size / 2 - 325, size),
                act == "read" ? Pic(Silhouette("📖", "#FFE9A8"), 0, -75, 210) : null, act == "sleep" ? Pic(Silhouette("💤", "#452A63"), -150, 220, 190) : null);
            // The colour goes by the place and not by the act, so it gives nothing away.
            var (light, fold) = place switch { 0 => ("#FFE9A8", "#FFCF78"), 1 => ("#FFD9DC", "#FFB3BC"), _ => ("#D6F3D0", "#AEE0AE") };
            // Five movements, starting at .3, 1.5, 2.7, 3.9 and 5.1. They must be shorter than the
            // 1.2 between them: a dancer's hop of .4 rests for .8, a sweep of .8 for .4. Cooking
            // and singing share the last case.
            for (var at = .3f; at < 6; at += 1.2f)
                shadow = act switch { "dance" => shadow.Bobs(0, 70, at, .4f), "sweep" => shadow.Bobs(-50, 0, at, .8f), "read" or "sleep" => shadow.Wobbles(1.5f, at), _ => shadow.Wobbles(5, at) };
            // The act is also the name of the spot, and that is what the answer is matched with.
            // The mask cuts the light and the folds, which are 720 high, down to 660, and the
            // shadow comes last so that it lies over the folds. The snow on the sill stays outside
            // the mask, or it would be cut off.
            return Spot(act, x, 20, 600, 720, AsOne(
                Box(x, 20, 605, 720, 60, "#FFF6E6", "#E3C9A8"),
                Group("curtain", x, 20, 550, 660, new Mask { Radius = 40 },
                    Box(0, 0, 560, 720, 0, light),
                    AsOne(SideBySide(6, 96).Select(fall => Box(fall, 0, 34, 720, 17, fold))),
                    shadow).Shining(),
                Oval(x, -335, 600, 70, "#FFFFFF", "#C9D8FF")), []);
        }
        (string Right, string Windows, string Ask, string Line, Node Then)[] asked =
        [
            ("sing", "cook, sing, read", "La, la, la! Who's singing?", "Yes! Dad's singing.", Inside(Place.Bathroom, 0, InTheBath(340, -170, 1080), Duck(70, -10, .2f), Duck(690, -10, .5f))),
            ("cook", "dance, sleep, cook", "Mmm! I smell eggs. Who's cooking?", "Yes! Mum's cooking.", Inside(Place.Kitchen, 1,
                Friend("mum", 380, Pose.Cook, 1.3f, -420), FriedEgg(-60, 110, 240).Moves(-60, 330, .1f, .4f).Moves(-60, 110, .5f, .3f).Moves(-60, 330, .9f, .4f))),
            ("sweep", "sweep, read, sing", "Swish, swish! Who's sweeping?", "Yes! Mei's sweeping.", Inside(Place.LivingRoom, 2,
                Friend("mei", 420, Pose.Sweep, 1.35f, -420), Dust(60, -350), Friend("🐁", 60, Pose.Cheer, .6f, -290))),
            ("read", "sleep, read, dance", "It's a good book. Who's reading?", "Yes! Grandma's reading.", Inside(Place.Library, 3,
                Friend("grandma", 300, Pose.Read, 1.3f, -420), Friend("🐕", 690, Pose.Sit, 1, -420), Friend("🐁", -30, Pose.Sit, .7f, -420))),
            ("dance", "sweep, cook, dance", "One, two, three, and turn! Who's dancing?", "Yes! The baby's dancing.", Inside(Place.Bedroom, 4,
                Friend("👶🏻", 300, Pose.Dance, 1.6f, -420), Friend("🦆", 680, Pose.Jump, .9f, -420), Friend("🐈", -70, Pose.Jump, .8f, -420))),
            ("sleep", "sleep, sing, sweep", "Shh! Who's asleep in his chair?", "Yes! Sleep well, Grandpa!", Inside(Place.LivingRoom, 5, Larger(Snoring(0).At(300, -420), 1.25f), Friend("🐈", 700, Pose.Sleep, .8f, -420))),
        ];
        // Each side of the house has its colour, and somebody who listens there.
        (Color Wall, string Listens)[] outside = [("#7A6AA8", "🐈"), ("#B0606C", "🐦"), ("#4F84AE", "🐿️"), ("#4F8F74", "🦉"), ("#B5824A", "🐧"), ("#5C5FA8", "🐇")];
        // Question i takes its wall and its listener from outside[i], so outside needs at least as
        // many rows as asked. The view goes -200, 0, 200 and round again. The listener sits at 312
        // or -312, in the middle of a gap between two windows. Right must be one of the words in
        // Windows, which are parted by a comma and a space. Inside gets 0 to 5 and lifts the snow
        // by 30 each time, from -430 to -280; at 5 Jun is asleep.
        return By(new C2_L13_V7(), () => AskOnPages(Place.Street, "jun", [.. asked.Select((a, i) => new QuestionPage(a.Ask, a.Right, View(Place.Street, Mood.Night | Mood.Snow, 1.3f, i % 3 * 200 - 200, 60,
        [
            Flat("wall", 0, 100, 2000, 1000, outside[i].Wall, 0),
            Pic("scenery/fairy lights", 0, 470, 1900),
            .. a.Windows.Split(", ").Select(Window),
            Friend(outside[i].Listens, i % 2 == 0 ? 312 : -312, Pose.Sit, .55f, -345),
        ]), a.Line).Then(a.Then))]));
    }

    /// <summary>A warm room, and Jun, who stands deeper in the snow each time.</summary>
    static Node Inside(Place room, int snow, params IEnumerable<IPiece?> with) => View(room, Mood.Evening, 1.5f, 200, 60,
        [
            Box(-560, 90, 620, 660, 50, "#FFF6E6", "#E3C9A8"),
            Group("outside", -560, 90, 560, 600, new Mask { Radius = 34 },
                Box(0, 0, 580, 620, 0, "#2B3A78", "#6E7FC0"),
                Friend("jun", 0, Pose.Cheer, 1.3f, -560, wears: "woolly-hat").Looks(8).Feels(snow < 5 ? Feeling.Happy : Feeling.Asleep),
                Oval(0, -430 + snow * 30, 900, 330, "#FFFFFF", "#C9D8FF")).Shining(),
            .. with,
        ]).Bare();
}
