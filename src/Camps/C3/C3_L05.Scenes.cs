/*
 * Builds a lesson about what one can do (jump, kick, clap, race, be strong): a story, word games,
 * a dialogue, a song and a yes-or-no quiz. The scene methods take no arguments and return a
 * finished Node, put together from shared helpers and from Jumping and Clapping, which queue
 * moves, poses and sounds by seconds. The words array feeds the word games, and Paint registers
 * its last two pictures under the same names when the module loads. V8 gives its questions to a
 * C3_L05_V8 part, which finds the pictures by child name and index, so names and order must stay
 * in step.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>It's sports day. Fox can't do much, but he is strong.</summary>
public sealed partial class C3_L05 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Can you jump?", "🤸🏻");

    /// <summary>
    /// One place for each scene from V1 to V8, in that order. Index 7, the hills, is also the
    /// backdrop that V8 builds for itself, so a change here has to be made there too.
    /// </summary>
    public override Place[] Places =>
    [
        Place.SchoolYard,
        Place.Park,
        Place.Playground,
        Place.Bedroom,
        Place.River,
        Place.SchoolYard,
        Place.Park,
        Place.Hills,
    ];

    /// <summary>
    /// In the same order as Places: index 0 belongs to V1 and index 5 to V6. Other code reads Hosts
    /// by such an index, so an entry put in or taken out shifts the host of each later scene.
    /// </summary>
    public override string[] Hosts => ["owl", "rabbit", "bear", "mei", "jun", "panda", "panda", "owl"];

    /// <summary>
    /// Queues the hops on one friend and returns that same friend, so a caller can chain more onto
    /// it. The start and the end may be the same x, which gives jumps on the spot. The size doesn't
    /// change the height: high is added to Ground as it is.
    /// </summary>
    static Node Jumping(string who, float from, float to, float high, float at, int hops = 1, float size = 1)
    {
        var friend = Friend(who, from, size: size);
        // The width of one hop. From -560 to 380 in 4 hops it is 235, so the first peak is at
        // -442.5 and the first landing at -325.
        var step = (to - from) / hops;
        // A hop takes .4 seconds up and .4 down, and the next starts .9 after the last, which
        // leaves .1 on the ground. With at .5 and 4 hops the friend lands for the last time at
        // 4.0, and whatever follows should start after that.
        for (var i = 0; i < hops; i++)
            friend.Moves(from + step * (i + .5f), Ground + high, at + i * .9f, .4f).Moves(from + step * (i + 1), Ground, at + .4f + i * .9f, .4f);
        return friend;
    }

    /// <summary>
    /// Claps at a steady beat of .6 seconds, then cheers. The taps are timed sounds of their own,
    /// not part of the pose, so the number of claps decides both how many are heard and when the
    /// cheer begins.
    /// </summary>
    static Node Clapping(string who, float x, float at, float size = 1, int claps = 5, float y = Ground)
    {
        var friend = Friend(who, x, size: size, y: y).Does(Pose.Clap, at);
        // The first tap comes .1 after the pose starts. With at .6 and 7 claps the taps run from
        // .7 to 4.3.
        for (var i = 0; i < claps; i++) friend.Sounds("fx:tap", at + .1f + i * .6f);
        // One full beat is left for each clap, so the cheer comes .5 after the last tap: at 4.8
        // for 7 claps from .6.
        return friend.Does(Pose.Cheer, at + claps * .6f);
    }

    /// <summary>
    /// Each page pairs its spoken lines with a view whose movement shows the verb. Bear and Mouse
    /// are in the one group "carried", so a single move shifts both and Bear can't slide off. The
    /// snail gets 5 seconds for only 120 units, which is what makes her run look slow.
    /// </summary>
    public Node V2() => Story(
        ([("rabbit", "I can jump. Jump, jump, jump!")],
            View(new(Place.River), 1.2f, 0, 0,
                Jumping("rabbit", -560, 380, 190, .5f, 4),
                Friend("🐸", 760, Pose.SitOnTheGround, .8f).Feels(Feeling.Surprised).Looks(-8),
                Near("reeds", -860, -330, 620))),
        ([("🐶", "I can kick. Kick the ball!")],
            View(new(Place.Street, Mood.Evening), 1.2f, 0, 0,
                Friend("🐶", 360, Pose.Kick, 1.35f, -440).AtIt(),
                Pic("⚽", -400, 40, 620).Floating().Turns(-300, 0, 4).Sounds("fx:bounce", .5f))),
        ([("panda", "I can clap. Clap, clap, clap!")],
            View(new(Place.Theatre), 1.3f, 0, 0,
                Clapping("panda", 0, .6f, 1.6f, 7, -700),
                Friend("mouse", -640, Pose.Clap, .7f),
                Friend("🐥", 640, Pose.Clap, .7f))),
        // Fox is there long before, and sleeps.
        ([("snail", "I can run in a race! Run … run … run …")],
            View(new(Place.Beach), 1.2f, 0, 0,
                Pill("pole", 420, -90, 14, 420, "#8A93A6"),
                Figure("🏁", 530, 30, 230),
                Friend("fox", 740, Pose.Sleep, .7f, -400),
                Friend("snail", -480, size: 2.5f, y: -430).Moves(-360, -430, .4f, 5))),
        ([("mouse", "I'm little, but I'm strong! I can carry Bear.")],
            View(new(Place.Mountains, Mood.Evening), 1.2f, 0, -100,
                Group("carried", 0, 0, 0, 0, Friend("bear", 0, Pose.Sit, .78f, -20), Friend("mouse", 0, Pose.Cheer, .85f)).Moves(160, 0, 1.5f, 4),
                Friend("🐜", -640, Pose.Cheer, .7f).Looks(8))));

    /// <summary>
    /// Each entry holds the text, the picture, the sentence and the question. The order counts, as
    /// the word scenes take entries by index or pair them with lists of their own. "race to the
    /// flag" and "strong Mouse" must be spelled just as in Paint, since the picture is found by
    /// that name.
    /// </summary>
    static readonly Word[] words =
    [
        new("jump", Doing("rabbit", Pose.Jump), "I can jump.", "Look at Rabbit! What can she do?"),
        new("kick", Doing("fox", Pose.Kick), "I can kick the ball.", "Bye-bye, ball! What can Fox do?"),
        new("clap", Doing("panda", Pose.Clap), "Clap your hands!", "Panda likes the song. What can he do?"),
        new("race", "race to the flag", "Let's run a race!", "Who is first? Which word is it?"),
        new("strong", "strong Mouse", "I'm strong.", "What a big stone! What is Mouse like?"),
    ];

    public Node V3() => NameThem(words);

    /// <summary>
    /// The first text names the speaker with mood and pose, the last one says what else changes,
    /// with commas between. A prop named again is given a new place: the kick sends the ball up to
    /// 330 and brings in books, puzzle and train, and the next line sets them all down near -340,
    /// with turns 0 to straighten the books.
    /// </summary>
    public Node V4() => Dialogue(
        ("mei happy jumps", "I can jump. Can you?", "🧸 at 0 -310 size .5"),
        ("jun happy jumps up 60", "Yes, I can!", "mei claps"),
        ("mei throws", "Can you kick a ball?", "jun down 60, ⚽ at 250 -320 size .4"),
        ("jun happy kicks", "Yes, I can! Very high.",
            "⚽ at -30 330 turns 360, mei surprised, 📚 at 60 60 size .6 turns 40, 🧩 at 210 150 size .4, 🚂 at -120 130 size .4"),
        ("mei kneels happy", "Can you carry me?", "⚽ at 120 -340, 📚 at 300 -330 turns 0, 🧩 at -60 -350, 🚂 at -230 -330"),
        ("jun proud carries 📦 at 330", "Yes, I can. I'm strong!", "mei happy sitontheground at 380 -70 size .7"),
        ("mei points stands at -580 -345 size 1", "Can you tidy your room?",
            "jun surprised stands at 580, 📦 at 60 -300 size .6, 🪁 at -330 -330 size .5, 👕 at 430 -350 size .4"),
        ("jun tired lies", "Oh … no, I can't. I'm so tired!", "🧸 at 500 -170, mei laughs"));

    // Whoever is found does it again, and twice as fast.
    public Node V5()
    {
        // Makes a spot with two figures, one that waits and one for when it is found, which goes
        // to (toX, toY) from .1 to .7 and is back at 1.4. The spot grows with the figure and is
        // centred 170 * size above y: for Rabbit at -310 and size .72 that is -187.6, with 216 by
        // 259.2 around it.
        static Node Does(string name, string who, float x, float y, float size, Pose pose, float toX, float toY) =>
            Spot(name,
                x, y + 170 * size, 300 * size, 360 * size,
                Friend(who, x, pose, size, y),
                Friend(who, x, pose, size, y).Moves(toX, toY, .1f, .6f).Moves(x, y, .8f, .6f));
        // A question finds its spot by name, not by position, so "ride" must be written alike in
        // both lists, while their order may differ. The tree is scenery at x 800, and Panda's spot
        // has the same x so that he climbs its trunk; move them together.
        return new CardQuizPart().LooksFor(Place.River, [Pic("🌳", 800, -30, 560), Scenic.Oval(545, -345, 280, 50, "#8FD0FF", "#5DB5F2")],
            [
                Does("climb", "panda", 800, -230, .62f, Pose.Climb, 800, -80),
                Does("swim", "fox", -60, -300, .72f, Pose.Swim, 260, -300),
                Does("ride", "jun", -650, -130, .62f, Pose.RideABike, -420, -150),
                Does("run", "mei", -380, -355, .75f, Pose.Run, -60, -355),
                Spot("strong", 250, -170, 300, 380,
                    Pic("strong Mouse", 250, -140, 480),
                    Pic("strong Mouse", 250, -140, 480).Moves(250, -60, 0, .4f).Moves(250, -140, .4f, .3f)),
                Does("jump", "rabbit", 540, -310, .72f, Pose.Jump, 540, -90),
            ],
            ("Who can ride a bike?", "ride"),
            ("Who can run in a race?", "run"),
            ("Who is very strong?", "strong"),
            ("Who can swim?", "swim"),
            ("Who can climb?", "climb"),
            ("Who can jump?", "jump"));
    }

    public Node V6() => ChooseTheWord(words);

    // From the evening at the campfire to the sunrise on the mountain.
    public Node V7() => Song("panda", "heartbeat",
        ("Clap your hands! Clap, clap, clap!",
            View(new(Place.CampSite, Mood.Evening), 1.2f, 0, 60,
                Friend("mei", -620, Pose.Clap, .8f, -250).Looks(8),
                Friend("jun", 620, Pose.Clap, .8f, -250).Looks(-8),
                Friend("panda", 0, Pose.Clap, 1.6f, -700))),
        ("Jump up high! Jump, jump, jump!",
            View(new(Place.CampSite, Mood.Night), 1.5f, 0, -260,
                Pic("🌕", 260, 130, 640).Floating(),
                Jumping("jun", -480, -480, 170, .2f, 4, .75f),
                Jumping("panda", 260, 260, 230, .5f, 4))),
        ("Touch your toes, and turn around!",
            View(new(Place.Forest, Mood.Night), 1.3f, 0, 0,
                Friend("mei", 560, Pose.Toes, .8f, -280).Does(Pose.Cheer, 2.2f),
                Friend("panda", -160, Pose.Toes, 1.35f).Does(Pose.Cheer, 2.2f),
                Friend("🐌", -720, Pose.Laugh, .6f, -330).FacingRight())),
        ("I can do it! Yes, I can!",
            View(new(Place.Mountains, Mood.Evening), 1.2f, 0, -120,
                new Confetti(),
                Friend("mei", -500, Pose.Cheer, .85f),
                Friend("jun", 500, Pose.Cheer, .85f),
                Friend("panda", 0, Pose.Cheer, 1.15f, -360))));

    /// <summary>
    /// Each question has two separate nodes, Asked and Acts, even where they look alike, because
    /// one is hidden when the other is shown. The first question is only shown, so its line already
    /// has the answer and its Why is empty. The other Whys are worded for a child who chose
    /// wrongly: "Look again!" where the answer is yes, "No, it can't" where it is no.
    /// </summary>
    public Node V8()
    {
        // The pictures are placed relative to x, which is the middle between the two buttons: (-60
        // + 450) / 2 = 195. If the buttons move, x should follow. The height ground is that of the
        // pond, and the flying fish falls back to it just as the splash comes.
        const float x = 195, ground = -60;
        // What is asked about stands there, and a right answer is acted.
        (string Line, bool Can, string Why, Node Asked, Node Acts)[] questions =
        [
            ("Can a fish swim? Yes, it can!", true, "",
                Group("pond", 0, 0, 0, 0, Water(x, ground), Pic("🐟", x, 110, 330)),
                Group("pond", 0, 0, 0, 0, Water(x, ground), Pic("🐟", x, 110, 330))),
            ("Can a horse run?", true, "Look again! A horse can run fast.",
                Pic("🐎", x, 110, 470),
                Pic("🐎", x, 110, 470).Moves(-1350, 110, 0, .8f)),
            ("Can a fish fly?", false, "No, it can't. A fish can swim.",
                Group("pond", 0, 0, 0, 0, Water(x, ground), Pic("🐟", x, 110, 330)),
                Group("pond", 0, 0, 0, 0,
                    Pic("🐟", x, 110, 330).Moves(x, 360, 0, .4f).Moves(x, ground, .4f, .3f).Turns(90, .1f, .6f).Leaves(.7f),
                    Water(x, ground),
                    Pic("💦", x, 60, 260).Comes(.7f).Sounds("fx:splash", .7f))),
            ("Can a frog jump?", true, "Look again! A frog can jump far.",
                Friend("🐸", x, Pose.Stand, .9f, -130),
                Friend("🐸", x, Pose.Jump, .9f, -130).Moves(-180, 130, 0, .4f).Moves(-560, -200, .4f, .4f).Sounds("fx:bounce", .8f)),
            ("Can a snake clap?", false, "No, it can't. It has no hands!",
                Pic("🐍", x, 110, 440),
                Pic("🐍", x, 110, 440).Turns(16, 0, .3f).Turns(-16, .3f, .5f).Turns(0, .9f, .3f)),
            ("Can a monkey climb?", true, "Look again! A monkey can climb up a tree.",
                Group("tree", 0, 0, 0, 0, Pic("🌴", x, 130, 600), Pic("🐒", x + 190, -20, 270)),
                Group("tree", 0, 0, 0, 0, Pic("🌴", x, 130, 600), Pic("🐒", x + 190, -20, 270).Moves(x + 70, 0, 0, .2f).Moves(x + 50, 300, .2f, .9f))),
            ("Can a cow ride a bike?", false, "No, it can't. What a funny cow!",
                Group("rider", 0, 0, 0, 0, Pic("🚲", x, 10, 420), Pic("🐄", x, 230, 330)),
                Group("rider", 0, 0, 0, 0,
                    Pic("🚲", x, 10, 420).Moves(x - 130, 10, 0, .6f),
                    Pic("🐄", x, 230, 330).Moves(x + 330, 20, 0, .6f).Turns(-80, 0, .6f).Sounds("fx:bounce", .6f))),
            ("Can a rabbit jump?", true, "Look again! A rabbit can jump.",
                Pic("🐇", x, 70, 350),
                Pic("🐇", x, 70, 350).Moves(x + 120, 330, 0, .35f).Moves(x + 240, 70, .35f, .35f).Moves(x + 480, 70, .8f, .5f)),
            ("Can a snail run fast?", false, "No, it can't. A snail is slow.",
                Pic("🐌", x, 60, 350),
                Group("race", 0, 0, 0, 0, Pic("💨", x + 260, 60, 170).Comes(.2f), Pic("🐌", x, 60, 350).Moves(x - 30, 60, .2f, 1.4f))),
            ("Is an elephant strong?", true, "Look again! An elephant can carry a tree.",
                Group("strong", 0, 0, 0, 0, Pic("🌳", x - 330, 100, 330), Pic("🐘", x + 80, 110, 470)),
                Group("strong", 0, 0, 0, 0,
                    Pic("🌳", x - 330, 100, 330).Moves(x - 230, 300, .1f, .8f).Turns(70, .1f, .8f),
                    Pic("🐘", x + 80, 110, 470).Turns(-6, .1f, .5f))),
            ("Can a bird kick a car?", false, "No, it can't. A bird is too small.",
                Group("kick", 0, 0, 0, 0, Pic("🚗", x - 190, 80, 430), Pic("🐦", x + 240, -10, 200)),
                Group("kick", 0, 0, 0, 0,
                    Pic("🚗", x - 190, 80, 430),
                    Pic("🐦", x + 240, -10, 200).Moves(x + 60, -10, 0, .3f).Moves(x + 280, 60, .3f, .3f).Turns(-30, .3f, .3f),
                    Pic("💫", x + 280, 210, 140).Comes(.6f))),
        ];
        // The answers "Yes" and "No" are the same texts that the two buttons are made with below,
        // so they must change together. An empty Why becomes null, which tells Ask that there is
        // nothing to explain.
        var part = new C3_L05_V8
        {
            isTutorial = true,
            rightClip = Spoken("You are right!"),
            problems = [.. questions.Select(q => Ask(q.Line, q.Can ? "Yes" : "No", q.Why == "" ? null : q.Why))],
        };
        // The part looks up "asked" and "acts" by name when an answer is right, hiding the first
        // and showing the second, so these names are fixed. ToArray is needed: the groups shown
        // and hidden here must be the very ones that go into the scene, and a lazy query would
        // build new ones each time it is read.
        var pictures = questions.Select(q => Group("picture", 0, 0, 0, 0, Named("asked", q.Asked), Later("acts", q.Acts))).ToArray();
        // All the pictures lie on the same spot, so just the first may be visible at the start.
        // From then on NextQuestion does the same with the number of the question.
        pictures.ShowOnly(0);
        // The group must be called "pictures", and its children must keep the order of the
        // problems, because the part picks them by question number.
        return WithCounter(Scene(part,
            new Backdrop(Place.Hills),
            Host(),
            Group("pictures", 0, 0, 0, 0, pictures),
            AnswerButton("Yes", -60, -245, 420, 150, Color.Green, "👍").Calls(part.ButtonClick),
            AnswerButton("No", 450, -245, 420, 150, Color.Orange, "👎").Calls(part.ButtonClick)), part, Grows.Rocket)
            .Ends("owl", "Three, two, one! Jump, rocket, jump!");

        // The size is fixed and only the centre is given. Around x 195 the 620 wide pond reaches
        // from -115 to 505.
        static Node Water(float x, float y) => Scenic.Oval(x, y, 620, 150, "#7CCBFF", "#3D9BE8");
    }

    /// <summary>
    /// The runtime calls this once, before other code of the module runs, so both names are known
    /// by the time words is filled. For that it has to stay static, without parameters or result,
    /// and not private.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The runner is placed between the snail at -190 and the flag at 150, so the order of the
        // race can be read even when the picture is small.
        Sprite.Paint("race to the flag", 512,
            () => Group("", 0, 0, 500, 500, Pic("🏁", 150, 90, 260), Pic(Doing("fox", Pose.Run), -40, -20, 330), Pic("🐌", -190, -170, 120)));
        // The stone sits 220 above the mouse, over her raised arms. V5 uses this picture as well,
        // at a size of 480.
        Sprite.Paint("strong Mouse", 512, () => Group("", 0, 0, 500, 500, Pic(Doing("mouse", Pose.Cheer), 0, -90, 320), Pic("🪨", 0, 130, 250)));
    }
}
