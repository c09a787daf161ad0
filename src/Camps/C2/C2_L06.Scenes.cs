/*
 * Puts together the lesson about the vet's visit: a title, places and hosts, and eight activities
 * from a story to a closing search picture. Small helpers draw the vet, her van, the carrot and
 * the table, so that she looks and sounds the same wherever she appears. The activities don't call
 * each other; each returns a finished node. Within them, lists are matched by index or by name,
 * and movements on one page are matched by their start times.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>The vet comes to see the pets: q to v.</summary>
public sealed class C2_L06 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Quiet, the vet is here!", "🐢");

    /// <summary>
    /// One place for each of V1 to V8. V2, V3, V4 and V8 name theirs again in their own code as
    /// Park, Garden, Meadow and Bathroom, so a change here has to be made there as well.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Street,
        Place.Park,
        Place.Garden,
        Place.Meadow,
        Place.Classroom,
        Place.Playground,
        Place.Hospital,
        Place.Bathroom,
    ];

    public override string[] Hosts => ["rabbit", "jun"];

    /// <summary>
    /// Draws the vet for every activity that needs her. Without a holds argument her hands stay
    /// empty.
    /// </summary>
    static Node Vet(float x, Pose pose = Pose.Stand, float size = 1, Sprite? holds = null)
    {
        // The figure is a picture, and its voice is set to "mum", the name under which the story
        // gives her lines. Friend must return a node with an Actor, or the next line throws.
        var vet = Friend("👩🏻‍⚕️", x, pose, size, holds: holds);
        vet.Get<Actor>()!.Voice = "mum";
        return vet;
    }

    /// <summary>
    /// The sign is a child of the group and placed from the van's middle, so it rolls along when V1
    /// moves the van from 1300 to 600.
    /// </summary>
    static Node Van(float x) => Group("van",
        x, -95, 620, 440,
        Pic("🚐", 0, 0, 600),
        Panel("sign", 30, -115, 130, 130, Color.White, Pic("🐾", 0, 0, 95)));

    static Node Snake(float x) => Figure("🐍", x, -210, 270);
    static Node Turtle(float x) => Figure("🐢", x, -230, 260);

    // A ball is no food: it makes a round bump.
    static Node[] Swallowed() =>
    [
        Big("🐍", -40, -80, 520),
        Oval(-30, -190, 230, 200, "#5FDDA6", "#17936F").Wobbles(5, 1).Wobbles(5, 2.4f).Leaves(4.6f),
        Pic("⚽", -30, -190, 150).Comes(4.6f).Moves(330, 130, 4.6f, .4f).Moves(520, -110, 5, .3f).Sounds("fx:pop", 4.6f),
    ];

    /// <summary>
    /// Six pages, each with its two lines. The turtle is a plain figure, so its line on the last
    /// page is given to pip. On the snake's page the time 4.6 ties everything together: the bump
    /// leaves, the ball comes out with its pop, the vet stares and Jun gets ready to catch. The
    /// ball's second move starts at 5, when the first one of .4 is over, and ends at x 520, close
    /// to Jun at 600. Move one of these times and the others must follow.
    /// </summary>
    public Node V1() => Story(
        ([("mum", "Hello! I'm the vet. Where are the pets?"), ("rabbit", "Quiet, please! We are here.")],
            Page(Place.Street,
                Van(1300).Moves(600, -95, 0, 1.6f).Sounds("fx:roll", .1f),
                Vet(1100).Walks(120, 1.4f).Does(Pose.Wave, 3.4f),
                Friend("rabbit", -260, Pose.Mouth),
                Snake(-530).Wobbles(8, 3.6f),
                Friend("snail", -790).Trembles(1))),
        ([("mum", "Rabbit, you're first!"), ("rabbit worried", "My ear is so big today!")],
            Page(Place.Hospital,
                Vet(340, Pose.UseATelescope, 1.1f).Does(Pose.Think, 2),
                Friend("rabbit", -300, Pose.Ears, 1.25f).Feels(Feeling.Worried),
                InTheEar())),
        ([("mum surprised", "There is a carrot in your ear!"), ("rabbit yummy", "Oh! Thank you! Yum, yum!")],
            Page(Place.Hospital,
                Vet(160, Pose.Pull, 1.1f).AtIt().Does(Pose.Cheer, 1.6f),
                Friend("rabbit", -300, Pose.Head, 1.25f).Feels(Feeling.Effort).Does(Pose.Eat, 2.8f).Gets("🥕", 2.8f).Feels(Feeling.Yummy, 2.8f),
                InTheEar().Moves(-60, 430, 1.5f, .3f).Moves(-230, 0, 1.9f, .7f).Sounds("fx:pop", 1.5f).Leaves(2.8f))),
        ([("mum", "And you, little snake? What's that?"), ("jun surprised", "Oh! That's my ball! It's in the snake!")],
            Page(Place.Hospital,
                [
                    Vet(-600, Pose.Listen).Does(Pose.Eyes, 4.6f),
                    .. Swallowed(),
                    Friend("jun", 1150).Walks(600, 1.4f).Does(Pose.Head, 3).Does(Pose.Catch, 4.6f),
                ])),
        ([("mum", "Snail is fine. But where is the turtle?"), ("snail proud", "She's late. She's slow. And I'm quick!")],
            Page(Place.Hospital,
                Vet(420, Pose.Clap).Does(Pose.UseATelescope, 1.6f),
                Friend("snail", -560, size: 2.2f).Moves(-180, Ground, 3, 3))),
        ([("pip happy", "Good morning! Here I am!"), ("mum laughs", "Good morning? It's night, Turtle!")],
            Page(new Backdrop(Place.Street, Mood.Night),
                Big("🌙", 560, 330, 200),
                Figure("🐢", 1100, -190, 360).Moves(180, -190, 0, 3.4f),
                Vet(-420, Pose.Sleep, 1.1f).Does(Pose.Wave, 2.6f))));

    /// <summary>
    /// Used on two pages, so that the carrot sits in the same spot when the page turns. On the
    /// second it comes out at 1.5, drops from 1.9 to 2.6 and leaves at 2.8, just when the rabbit
    /// gets a carrot to eat.
    /// </summary>
    static Node InTheEar() => Pic("🥕", -235, 235, 190).Turned(-15);

    static readonly (string Name, Sprite Picture)[] pets =
    [
        ("rabbit", "🐰"),
        ("snake", "🐍"),
        ("snail", "🐌"),
        ("turtle", "🐢"),
        ("vet", "👩🏻‍⚕️"),
        ("cat", "🐱"),
    ];

    // Jun goes from one pet to the next and strokes it.
    public Node V2()
    {
        (Sprite Pet, string[] Lines)[] stops =
        [
            ("🐇", ["I have a rabbit.", "It has long ears."]),
            ("🐍", ["This is my snake.", "It's long and green."]),
            ("🐌", ["I have a snail.", "It has a little house."]),
            ("🐢", ["And this is my turtle.", "It's old, and it's slow."]),
        ];
        // One x for each stop, in the same order and 450 apart. Pets, spots and Jun's start are
        // worked out from these.
        float[] places = [-560, -110, 340, 790];
        // Jun is placed by the group that carries him, so his own x stays 0. He faces right
        // because each spot lies to the left of its pet.
        var jun = Friend("jun", 0, Pose.Kneel, .95f);
        (jun.Get<Actor>()!.IsCarried, jun.Get<Actor>()!.FacesRight) = (true, true);
        // Whoever is stroked is glad about it.
        Node Glad(int i)
        {
            // Larger than the resting pet, 380 against 290, so it covers that one when it appears.
            // The snail shrinks to .75 and comes out again, the turtle creeps 60 towards Jun, and
            // the rabbit and the snake wobble three times.
            var pet = Big(stops[i].Pet, places[i], -165, 380);
            return Later(i switch
            {
                2 => pet.Grows(.75f, 1.2f, .3f).Grows(1, 2.6f, .3f),
                3 => pet.Moves(places[i] - 60, -165, .5f, 3),
                _ => pet.Wobbles(9, .8f).Wobbles(9, 1.6f).Wobbles(9, 2.4f),
            });
        }
        // Built once and kept, because each node is needed both in its unit and in the scene.
        // Another call to Glad would make a different node.
        Node[] glad = [.. stops.Select((_, i) => Glad(i))];
        // Kneeling places, 230 left of each pet: the first is at -790.
        Node[] spots = [.. places.Select(x => Group("spot", x - 230, 0, 0, 0))];
        // Index i ties together the lines, the glad pet and the spot. Jun is the same node in
        // every unit and goes from spot to spot.
        var part = new ContentModel_12_06
        {
            contentUnits = [.. stops.Select((s, i) => new ContentUnit
            {
                sentenceList = s.Lines,
                clipList = Spoken(s.Lines, "jun"),
                showTrans = [glad[i]],
                character = [jun],
                characterPosition = [spots[i]],
            })],
        };
        // The resting pets lie at the back, Jun before them, and the glad pets last so that they
        // hide the resting ones. Jun starts at the first spot, 230 left of places[0].
        return On(Place.Park, Scene(part,
        [
            .. stops.Select((s, i) => Pic(s.Pet, places[i], -200, 290)),
            .. spots,
            Group("character", places[0] - 230, 0, 0, 0, jun),
            .. glad,
        ]));
    }

    // They answer themselves.
    public Node V3() => AskThem(Place.Garden,
        [
            ("rabbit", Doing("rabbit", Pose.Stand), "Yes! I'm a rabbit! Hop, hop!", "No, I'm a rabbit."),
            ("snake", "🐍", "Sss! Yes, I'm a snake!", "Sss! No, I'm a snake."),
            ("turtle", "🐢", "Yes … I'm … a turtle.", "No … I'm … a turtle."),
            ("snail", "🐌", "Yes, I'm a snail! That's my house.", "No, I'm a snail."),
        ],
        ("Who has long ears?", "rabbit"), ("Who has no legs and says sss?", "snake"), ("s, s … It has a little round house. Who is it?", "snail"), ("t, t … Who is it?", "turtle"), ("r, r … Who is it?", "rabbit")).Placed(
            ("rabbit", -695, -85, 450),
            ("snake", -200, -130, 430),
            ("turtle", 230, -170, 400),
            ("snail", 680, -130, 440))
        .ShowsOff("rabbit", 0, new(0, 130), new(0, 0), new(0, 130))
        .ShowsOff("snake", 14, new(-60, 40), new(60, 40))
        .ShowsOff("turtle", 0, new Vector2(-12, 0))
        .ShowsOff("snail", -9, new Vector2(-30, 0));

    /// <summary>
    /// The words run from q to v, and every line says its letter twice before the word. The vet is
    /// drawn a little smaller than the other three, .62 against .7.
    /// </summary>
    public Node V4() => new C2_L06_V4().Stage("hopscotch", new(Place.Meadow, Mood.Evening), "rabbit",
        [
            Friend("rabbit", -620, Pose.Cheer, .7f),
            Friend("jun", -210, Pose.Cheer, .7f),
            Friend("mei", 210, Pose.Cheer, .7f),
            Vet(620, Pose.Cheer, .62f),
        ],
        -28,
        ["Sing with rabbit and the vet!", "Good night, all my pets!"],
        ("👸🏻", "q, q, queen."), ("🐰", "r, r, rabbit."), ("🐍", "s, s, snake."), ("🐢", "t, t, turtle."), ("☂️", "u, u, umbrella."), ("👩🏻‍⚕️", "v, v, vet."));

    public Node V5() => Tracing(
        ("q", new("queen", "👸🏻", "q, q, queen!", "")), ("r", new("rabbit", "🐰", "r, r, rabbit!", "")), ("s", new("snake", "🐍", "s, s, snake!", "")),
        ("t", new("turtle", "🐢", "t, t, turtle!", "")), ("u", new("umbrella", "☂️", "u, u, umbrella!", "")), ("v", new("vet", "👩🏻‍⚕️", "v, v, vet!", "")));

    /// <summary>
    /// The third text of each line directs the stage: what is at which place, how large, and what
    /// the listener does meanwhile. Things stay from line to line, so the slide put up in the first
    /// is there until "goes" in the last, and the snail is moved along by naming it again. Below,
    /// the snake is never the answer and is there as a wrong choice. The last text of a question
    /// confirms the right one.
    /// </summary>
    public Node V6() => TalkAndAsk(
        [
            ("mei comes", "Do you have a pet, Bear?", "🛝 at 40 -110 size 1.3, 🐌 at -30 110 size .32"),
            ("bear proud points", "Yes! I have a snail. Go, go, go!", "🐌 at 330 -260, mei surprised"),
            ("mei happy holds", "Wow! What a quick snail!", "🐌 at -570 -120, bear claps"),
            ("bear happy stands", "And you? Do you have a pet?", "🐌 at 580 320, mei stands"),
            ("mei mouth", "I have a turtle. Sh!", "🛝 goes, 👟 at -180 -230 size .75, 🐢 at -140 -110 size .5, bear surprised"),
        ],
        [("snail", "🐌"), ("turtle", "🐢"), ("snake", "🐍")],
        ("Whoosh! Who comes down so fast?", "snail", "Yes! It's Bear's quick snail."),
        ("Somebody is in Mei's shoe. Who is it?", "turtle", "Yes! It's so nice and warm in there."),
        ("Mei has a pet. What is it?", "turtle", "Yes! Mei has a turtle. Good night!"));

    // The vet's lamp throws a shadow of whoever is on her table.
    static Node OnTheTable(Sprite pet, Func<Node, Node> acts, Pose vet) => Page(Place.Hospital,
        Oval(330, 150, 720, 640, "#FFF3B0B0"),
        ShadowOf(pet, 560).At(330, 150),
        Table(130, Ground, 560, 200),
        Pic("lamp", -170, 25, 260),
        acts(Figure(pet, 170, -30, 250)),
        Vet(-560, Pose.Point, 1.1f).Does(vet, 1.2f));

    /// <summary>
    /// Four words and four pages in the same order. OnTheTable applies the passed movement to the
    /// small figure on the table, not to the large shadow, and the vet changes her pose at 1.2. The
    /// snake moves to (-150, 30), almost onto the lamp at (-170, 25), which is why she tells it not
    /// to hug it. The four lamps at the end match the number of words; with a width of 342 and a
    /// spacing of 335 their glows just touch.
    /// </summary>
    public Node V7() => Shadows(
    [
        new("rabbit", "🐰", "It's a rabbit. Show me your teeth!", ""),
        new("snake", "🐍", "It's a snake. Don't hug my lamp!", ""),
        new("turtle", "🐢", "It's a turtle. Hello? Are you in there?", ""),
        new("snail", "🐌", "It's a snail. Stop! Don't run!", ""),
    ]).ToldOn(
        OnTheTable("🐇", pet => pet.Bobs(0, 70, 1.2f).Bobs(0, 70, 2), Pose.Mouth),
        OnTheTable("🐍", pet => pet.Moves(-150, 30, 1.2f, 1).Wobbles(12, 2.4f), Pose.Head),
        OnTheTable("🐢", pet => pet.Grows(.8f, 1.4f, .3f).Grows(1, 3, .4f), Pose.Listen),
        OnTheTable("🐌", pet => pet.Moves(370, -30, 1, 3), Pose.Eyes)).WithoutCards(
        [
            // Her lamps shine on the wall, and the pets wait on a soft mat.
            Box(0, 224, 1420, 366, 60, "#6C8FB5", "#4F7096"),
            .. SideBySide(4, 335).SelectMany(x => new[] { Oval(x, 230, 342, 342, "#FFF3B060"), Oval(x, 232, 312, 312, "#FFF6CC", "#FFE99A") }),
            Box(0, -185, 1420, 330, 60, "#A9DDD6", "#8CCBC4"),
        ]);

    // All pets sit in one large bath, and the vet has a towel.
    public Node V8()
    {
        // The height of the water, from which every bather is placed. It has to stay a const,
        // since the static function below couldn't use an ordinary local variable.
        const float water = -60;
        // Makes a bather that can be found. When it is, it dives by 150, comes up again at .8 and
        // splashes between .4 and 1.2. Whatever is passed as also, such as the rabbit's carrot,
        // plays along; the snail and the cat have nothing extra.
        static Node Pet(string name, Sprite picture, float x, float size, params Node[] also)
        {
            // A function and not a variable, because the resting picture and the diving one must
            // be two nodes. The middle lies .3 of the size above the water: at size 260 that is y
            // 18, so the lower part dips in.
            Node Who() => Pic(picture, x, water + size * .3f, size);
            // The area for the finger sits a little higher than the picture, at .36 of the size: y
            // 33.6 for the rabbit, where the picture has 18.
            return Playing(name, x, water + size * .36f, size, size, Who(),
            [
                Who().Bobs(0, -150, .1f).Bobs(0, 70, .8f, .2f),
                Pic("💦", x - size * .3f, water + size * .75f, 130).Comes(.4f).Leaves(1.2f),
                .. also,
            ]);
        }

        // Ten sentences ask for five names, each twice, and the cat is there just to mislead. The
        // vet stands outside the bath and has an area of her own, 210 by 460. The front of the
        // bath has the same place and size as the bath itself and is added after the pets, so that
        // it covers them from below and they seem to sit inside; move one and the other must go
        // with it.
        return Closing(new CardQuizPart().LooksFor(Place.Bathroom,
            [Host(), Pic("scenery/long bath", 130, -130, 1320)],
            [
                Pet("rabbit", "🐰", -345, 260, Pic("🥕", -230, 200, 120).Comes(.3f)),
                Pet("snake", "🐍", -90, 270, Pic("⚽", 20, 240, 100).Comes(.3f)),
                Pet("turtle", "🐢", 170, 240, Pic("👟", 290, 120, 120).Comes(.3f)),
                Pet("snail", "🐌", 420, 270),
                Pet("cat", "🐱", 610, 200),
                Playing("vet", 865, -110, 210, 460, Vet(865, Pose.Stand, .74f), Vet(865, Pose.UseATelescope, .74f)),
            ],
            ("Oh! A carrot is in my ear!", "rabbit"),
            ("She comes in a van and helps.", "vet"),
            ("t, t … She says good morning at night.", "turtle"),
            ("It's a snake! Where is it?", "snake"),
            ("s, s … It has a house on its back.", "snail"),
            ("v, v … She looks into your ears.", "vet"),
            ("I have a pet. It can hop!", "rabbit"),
            ("Sh! Open Mei's shoe. Who is in it?", "turtle"),
            ("Jun's ball is in its tummy!", "snake"),
            ("Bear has a pet. Go, go, go!", "snail"))
            .With(
                Pic("scenery/long bath front", 130, -130, 1320),
                Pic("🫧", -400, -50, 150),
                Pic("🫧", 560, -60, 130))
            .Bare(), Grows.Ship);
    }
}
