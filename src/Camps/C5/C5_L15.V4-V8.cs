/*
 * Builds the five games V4 to V8 of the picnic lesson as node trees, from short lists of lines,
 * words and pictures. Each public method lists its pages, and Laid, Dreams, Packs or Passes turns
 * the arguments of one page into a picture with its answer and reply; V6 hands its verses straight
 * to Song. Laid and Passes work out where the wanted thing stands and give that x to a callback,
 * which draws what happens there. Things go by plain names that Food turns into pictures, and V7
 * also rests on the order of packed.
 */
namespace Kestova.Camps;

// Who is quicker, the friends or the ants?
public sealed partial class C5_L15
{
    /// <summary>
    /// A name without an entry is used as the picture's own name, so "🐝" or "snail" can stand in a
    /// list of things as it is. A misspelt name is therefore not caught here.
    /// </summary>
    static Sprite Food(string name) => name switch { "sandwich" => Sandwich, "biscuit" => Biscuit, "peanuts" => Peanuts, "lemonade" => Lemonade, "basket" => "🧺", "ant" => Ant, "cake" => "🧁", "juice" => "🧃", "ball" => "⚽", "tree" => "🌳", _ => name };

    /// <summary>Three things on the blanket, and somebody beside it who wants one of them.</summary>
    static QuestionPage Laid(string line, string thing, string others, string reply, Backdrop where, int at, float side, Node who, Func<float, IEnumerable<IPiece?>> happens)
    {
        // The names must be parted by a comma and one space. Counting from 0, at may not exceed
        // the number of others, or Insert throws. "sandwich, basket" with "lemonade" at 1 gives
        // sandwich, lemonade, basket.
        List<string> things = [.. others.Split(", ")];
        things.Insert(at, thing);
        // The view shifts with the answer, by -200, 0 or 200 for at 0, 1 or 2. The blanket lies
        // away from the friend: with side -640 its middle is at 256.
        return new(line, thing, View(where, 1.4f, at * 200 - 200, 60, [Blanket(-side * .4f, 1500), who, .. things.Select((name, i) =>
        {
            // The things lie 410 apart around the middle of the blanket: at -154, 256 and 666 for
            // a friend on the left, at -666, -256 and 154 for one on the right. Keep the .4 equal
            // to the one in the blanket's place.
            var x = i * 410 - 410 - side * .4f;
            // On the last one stands an ant, unless she is asked for among other small animals.
            Node Lies() => thing == "ant" ? Friend(Food(name).Name, x, Pose.Wave, .75f, -330) : name == "plate" ? Plate(x, -300, 390) : AsOne(thing == "basket" ? null : Plate(x, -340, 350), Pic(Food(name), x, -190, 380).Floating(),
                i == 2 ? Friend(Ant, x, Pose.Wave, .5f, name switch { "peanuts" => -125, "basket" => -50, _ => -90 }).Meant() : null);
            // Only the wanted thing has something to show: the waiting friend goes, and happens
            // draws the rest around this x. It is called while the page is being built, not when
            // the answer is given. A name in others that equals thing would be treated as the
            // answer, too.
            return Spot(name, x, -190, 390, 390, Lies(), name == thing ? [new Instead { of = who }, .. happens(x)] : []);
        })]), reply);
    }

    const float Left = -640, Right = 640;

    /// <summary>
    /// The sign of side decides the turn: a friend on the left is made to face right, towards the
    /// things. Place, size and height are fixed here, so a second call with the same side changes
    /// only pose, feeling and what is held.
    /// </summary>
    static Node Beside(float side, string who, Pose pose, Feeling feels, Sprite? holds = null)
    {
        var friend = Friend(who, side, pose, 1.3f, -425, holds).Feels(feels);
        return side < 0 ? friend.FacingRight() : friend;
    }

    static Node Sits(float side, string who) => Beside(side, who, Pose.SitOnTheGround, Feeling.Hungry);

    /// <summary>
    /// The friend who waits is taken away, so each callback has to bring somebody back, and on the
    /// peanut page that is the squirrel instead of Fox. The side is given to Laid and again to Sits
    /// or Beside, and both must agree, or the things would lie where the friend is. On the cheese
    /// page x is 666, so the cheese is at 606.
    /// </summary>
    public Node V4() => AskOnPages(Place.Meadow, "mouse",
        Laid("Rabbit is thirsty. Find the lemonade.", "lemonade", "sandwich, basket", "<by=rabbit>Mmm, it's cold! The ants want some, too.", new(Place.Beach), 1, Left, Sits(Left, "rabbit"),
            x => [Beside(Left, "rabbit", Pose.Drink, Feeling.Yummy, Lemonade), Load(null, x, -360, 2)]),
        Laid("Somebody has found our picnic! It's an ant!", "ant", "snail, 🐝", "<by=🐜>I'm small, but I'm strong!", new(Place.Hills), 0, Right, Beside(Right, "mei", Pose.Hold, Feeling.Happy, "🧁"),
            x => [Beside(Right, "mei", Pose.Shrug, Feeling.Surprised), Friend(Ant, x, Pose.Hold, .6f, -400), Pic("🧁", x, -45, 520)]),
        Laid("Jun wants bread and cheese. Find it!", "sandwich", "peanuts, biscuit", "Hold on to it, Jun!", new(Place.Park, Mood.Evening), 2, Left, Sits(Left, "jun"),
            x => [Beside(Left, "jun", Pose.Eat, Feeling.Yummy, Sandwich), Load("🧀", x - 60, -400, 2, 330, 60)]),
        Laid("They have hard shells. Find the peanuts.", "peanuts", "lemonade, sandwich", "Crack! One for you, and one for the ants.", new(Place.Forest), 1, Right, Sits(Right, "fox"),
            x => [Friend("🐿️", Right, Pose.Hold, 1.2f, -430), Pic(Peanuts, 430, -130, 230), Load(Peanuts, x, -400, 2, 260)]),
        Laid("It's round and sweet. Find it.", "biscuit", "basket, peanuts", "Look! It can roll home.", new(Place.Garden), 0, Left, Sits(Left, "panda"),
            x => [Beside(Left, "panda", Pose.Shrug, Feeling.Surprised),
                AsOne(Pic(Biscuit, x, -210, 380).Turns(300, .2f, 1.6f), Friend(Ant, x, Pose.Walk, .5f, -30).Floating().Bobs(0, 30, .2f)).Moves(-190, -40, .2f, 1.6f)]),
        Laid("We carry our picnic in it. What is it?", "basket", "plate, glass", "Oof! And who is in it?", new(Place.Farm, Mood.Evening), 1, Right, Sits(Right, "bear"),
            x => [Beside(Right, "bear", Pose.Mouth, Feeling.Surprised),
                Friend(Ant, x - 90, Pose.Wave, .7f, -180).Meant(), Friend(Ant, x + 90, Pose.Wave, .7f, -160).Meant(), Pic("🧺", x, -170, 520).Floating()]));

    /// <summary>
    /// Gives one row for Wanted.OnPages: backdrop, word, line, reply, and the pictures before and
    /// after. The first picture shows only a question mark in the thought, not the thing itself.
    /// Nothing of it is carried over, so has must contain the friend again.
    /// </summary>
    static (Backdrop, string, string, string, Node, Node) Dreams(Backdrop where, string word, string line, string reply, string who, float size, params IEnumerable<IPiece?> has) =>
        (where, word, line, reply, AsOne(Friend(who, -380, Pose.Beg, size, -215).FacingRight().Feels(Feeling.Hungry), Thinks("❓", 240, 160, 520)), AsOne(has));

    // Everybody is hungry for something else, and the ants for all of it.
    public Node V5()
    {
        // Keep this equal to the -215 in Dreams, or the friend jumps up or down between the two
        // pictures. The size is given twice as well, once to Dreams and once for the second
        // picture, and should match.
        const float feet = -215;
        static Node Has(string who, float size, Sprite food, Pose pose = Pose.Eat) => Friend(who, -430, pose, size, feet, food).FacingRight().Feels(Feeling.Yummy);
        return Wanted.OnPages(
            Dreams(new(Place.Beach), "lemonade", "It's so hot! Panda wants a cold drink.", "<by=panda>Mmm, it's cold! And who is in my glass?", "panda", 1.15f,
                Has("panda", 1.15f, Lemonade, Pose.Drink), Friend(Ant, 330, Pose.Cheer, .75f, 70).Meant(), Pic(Lemonade, 330, 0, 480).Floating()),
            Dreams(new(Place.Park), "sandwich", "Jun wants bread, cheese and tomato in one bite.", "Mmm! But where is the cheese?", "jun", 1.2f, Has("jun", 1.2f, Sandwich), Load("🧀", 330, feet, 2, 330, 360)),
            Dreams(new(Place.Kitchen), "biscuit", "Something sweet is in the oven. Mouse wants it!", "Crunch, crunch! Hello, ants.", "mouse", 1.4f, Has("mouse", 1.4f, Biscuit), Load(Biscuit, 130, feet, 2, 260), Load(Biscuit, 600, feet, 2, 260)),
            Dreams(new(Place.Forest), "peanuts", "Owl wants what squirrels like best.", "Crack! The squirrel wants some, too.", "owl", 1.2f,
                Has("owl", 1.2f, Peanuts), Friend("🐿️", 400, Pose.Hold, 1.15f, feet), Pic(Peanuts, 180, -60, 210)),
            Dreams(new(Place.Hills, Mood.Evening), "picnic", "And what does Mei want? Everything!", "Let's eat under the tree! The ants are here already.", "mei", 1.2f, Pic("🌳", 300, 160, 800),
                Friend("mei", -430, Pose.Cheer, 1.2f, feet), Scenic.Oval(330, -190, 1000, 170, "#FF8A7A", "#E8604F").Edged(14, Color.White), Pic("🧺", 330, 0, 400), Pic(Sandwich, 60, -80, 250),
                Pic(Lemonade, 590, -50, 270), Pic(Biscuit, 200, -160, 150), Pic(Peanuts, 440, -160, 160), Friend(Ant, 800, Pose.Cheer, .6f, feet)));
    }

    /// <summary>
    /// The order is a rule for V7: Packs asks for packed[i], and Packed(n) shows the first n. The
    /// ant must stay last, because Packed draws at most five things as food and adds a waving ant
    /// for the sixth. In a basket of 500 the five are at -155, -77.5, 0, 77.5 and 155, at heights
    /// of 100 and 150 in turn. With 0 things only the basket is left.
    /// </summary>
    static readonly string[] packed = ["sandwich", "lemonade", "biscuit", "peanuts", "ball", "ant"];

    /// <summary>The basket with the first so many things. They stick out, and none hides the others.</summary>
    static Node Packed(int things, float x, float y, float size) => AsOne(
        AsOne(packed.Take(Math.Min(things, 5)).Select((name, i) => Pic(Food(name), (i - 2) * size * .155f, size * (.2f + i % 2 * .1f), size * .4f))),
        Pic("🧺", 0, 0, size).Floating(),
        things > 5 ? Friend(Ant, 0, Pose.Wave, size / 900, size * .16f).Floating().Meant() : null).At(x, y);

    /// <summary>What is asked for, and something else. The basket waits, and then it has one thing more.</summary>
    static QuestionPage Packs(int i, Backdrop where, float zoom, string line, string reply, string? more, float x, (string Name, float X) other, float y, Node waits, Node? before, params IEnumerable<IPiece?> then)
    {
        // Of sandwiches and biscuits there are two.
        Node Lies(string name, float x) => name switch
        {
            "ant" => Friend(Ant, x, Pose.Wave, 1.1f, y - 190),
            "sandwich" or "biscuit" => AsOne(SideBySide(2, 225).Select(side => Pic(Food(name), x + side, y - 70, 230).Floating())),
            _ => Pic(Food(name), x, y, 400).Floating(),
        };
        // Only the wanted spot changes the scene: waits goes, and then takes its place. So waits
        // shows the basket with i things and then shows it with i + 1, as Packed(1) and Packed(2)
        // do for the lemonade. What is in before stays, and both before and more may be null.
        return new(line, packed[i], View(where, zoom, 0, 60, before, waits,
            Spot(packed[i], x, y, 400, 400, Lies(packed[i], x), [new Instead { of = waits }, .. then]),
            Spot(other.Name, other.X, y, 400, 400, Lies(other.Name, other.X))), reply)
        { Wrong = more };
    }

    // It lies on the table with the others.
    static QuestionPage Among(Node one, QuestionPage others)
    {
        // Adds to the view that is already built and hands the same question back, so it can be
        // wrapped round a page in the list. Packs offers one wrong thing, and the juice in V7
        // becomes a second one this way.
        others.Page.Add(one);
        return others;
    }

    /// <summary>
    /// The peanuts hop one after another as the line counts them: .3f + i * .6f gives .3, .9 and
    /// 1.5. Adding 270 to each x moves the row aside for Mei at -650.
    /// </summary>
    public Node V6() => Song("mei", "picnic",
        ("Let's have a picnic under the tree!", View(Place.Hills, 1.3f, 0, 60, Pic("🌳", 330, 130, 1150), Friend("mei", -430, Pose.Dance, 1.4f, -430), Pic("🧺", 240, -210, 430))),
        ("Sandwiches for you, and biscuits for me!", View(Place.Park, 1.5f, 200, 60, Friend("panda", -430, Pose.Eat, 1.4f, -450, Sandwich).Feels(Feeling.Yummy), Friend("mei", 430, Pose.Eat, 1.45f, -450, Biscuit).Feels(Feeling.Yummy))),
        ("Peanuts, peanuts, one, two, three!",
            View(Place.Meadow, 1.5f, -200, 60, [.. SideBySide(3, 400).Select((x, i) => Load(Peanuts, x + 270, -420, 2, 360).Bobs(0, 70, .3f + i * .6f)), Friend("mei", -650, Pose.Dance, 1.35f, -430)])),
        ("And lemonade for the thirsty bee!", View(Place.Garden, 1.7f, 100, 60, Friend("mei", -680, Pose.Sing, 1.35f, -430).FacingRight(),
            Pic(Lemonade, 0, -120, 640), Friend("🐝", 560, Pose.Stand, 1.2f, -60).Meant().Moves(330, 30, .3f, 1.2f))));

    // The basket stands on the table, falls over, rides on Bear's head and on a seesaw, and in the end it has legs.
    public Node V7()
    {
        // These take the number of things, so one drawing serves before the answer and, with one
        // thing more, after it: Tipped(2), then Tipped(3). Tipped puts the basket into an outer
        // group before turning it, so that its things tip over with it.
        static Node Mouse(float x, float y, float size, Pose pose, Feeling feels = Feeling.Laughs) => Friend("mouse", x, pose, size, y).Feels(feels).Meant();
        static Node Tipped(int things) => AsOne(Packed(things, 0, 0, 760)).At(480, -190).Turned(68);
        static Node OnBear(int things, Pose pose) => AsOne(Friend("bear", 0, pose, .95f, NearFeet), Packed(things, 0, 268, 400));
        static Node OnSeesaw(int things) => AsOne(Pic("seesaw", 0, -240, 860), Packed(things, -270, 20, 480));

        // The opening words are given as text and as speech, so change both together. The part
        // stays in a variable because it is finished only after AskOnPages has received it. The
        // pages must run from 0 to 5, or things would come and go in the basket between them.
        var part = new C5_L15_V7 { introContent = "Let's pack the basket for our picnic!", introClip = Spoken("Let's pack the basket for our picnic!") };
        var scene = AskOnPages(part, Place.Kitchen, "mouse",
            Among(Spot("juice", 740, -120, 400, 400, Pic("🧃", 740, -120, 380).Floating()), Packs(0, new(Place.Kitchen), 1.5f, "Do we have sandwiches?", "Yes, we do. Put them in!", "Is there cheese in them?", -190, ("ball", 340), -120, Packed(0, -690, -110, 500),
                AsOne(Friend("mei", -50, Pose.Ask, 1.2f, -310), Views.LongTable(-240, "#BFE3FF")), Mouse(-620, -20, .65f, Pose.Cheer).Comes(1), Packed(1, -690, -110, 500))),
            Packs(1, new(Place.Garden), 1.4f, "Do we have lemonade?", "Yes, we do. It's nice and cold.", null, 680, ("peanuts", -680), -250, AsOne(Mouse(60, -40, 1.05f, Pose.Cheer), Packed(1, 0, -130, 780)), null,
                Mouse(60, -40, 1.05f, Pose.Shoulders, Feeling.Surprised), Packed(2, 0, -130, 780), Pic("💦", 330, 330, 280).Comes(.2f), Pic("💦", -230, 330, 280).Mirrored().Comes(.4f)).Or("🧁"),
            Packs(2, new(Place.LivingRoom), 1.6f, "Do we have biscuits?", "Yes, here they are.", "One for the basket, and one for me!", -640, ("juice", -180), -250, Tipped(2), null,
                Tipped(3), Friend("mouse", -640, Pose.Eat, 1.5f, NearFeet, Biscuit).FacingRight().Feels(Feeling.Yummy).Comes(.2f)).Or("⚽"),
            Packs(3, new(Place.Forest), 1.3f, "Do we have peanuts?", "Yes, we do. Listen, they rattle!", null, -600, ("cake", 600), -250, OnBear(3, Pose.Head), null,
                OnBear(4, Pose.Ears).Wobbles(4, .2f).Wobbles(4, .8f), Pic("🎵", -430, 260, 200).Comes(.3f), Pic("🎵", 430, 330, 200).Comes(.6f)).Or("⚽"),
            Packs(4, new(Place.Playground), 1.5f, "We want to play football. What do we need?", "A ball! Good idea.", "Can I sit on it?", 640, ("juice", -760), -250, AsOne(OnSeesaw(4), Mouse(330, -120, .85f, Pose.Sit)), null,
                OnSeesaw(5), Mouse(-110, 190, .6f, Pose.Cheer).Comes(1)).Or("🪁"),
            Packs(5, new(Place.Hills, Mood.Evening), 1.3f, "Somebody with six legs wants to come with us. Who is it?", "<by=mei>An ant? No, no, no! Not in the basket!", "Too late. It's in the basket.", 200, ("cake", 660), -250, Packed(5, -690, -190, 520), null,
                AsOne([.. SideBySide(4, 170).Select(x => Friend(Ant, x - 500, Pose.Walk, .66f, NearFeet).FacingRight()), Packed(6, -500, 10, 660)]).Moves(230, 0, .6f, 2.4f)).Or("🐌", "🐦"));
        // This and the loop must follow AskOnPages, since the panel and the problems are read from
        // the part that was given to it. The loop passes over pages whose second reply is null or
        // empty, such as those for lemonade and peanuts.
        part.quizPanel!.Add(View(Place.Kitchen, 1.5f, 0, 60, Friend("mei", -400, Pose.Explain, 1.45f, -450).FacingRight(), Pic("🧺", 380, -90, 680)), 0);
        // The second reply is Mouse's.
        foreach (var question in part.problems)
            if (question._wrongDescription is { Length: > 0 } more) question._wrongAudio = Spoken(more, "mouse");
        return scene;
    }

    /// <summary>The ants come by with three things. What is found has an adventure.</summary>
    static QuestionPage Passes(string line, string load, string others, string reply, Backdrop where, int at, Func<float, IEnumerable<IPiece?>> happens)
    {
        // Four things go by, the three others and the load. "lemonade, biscuit, peanuts" with
        // "sandwich" at 1 gives lemonade, sandwich, biscuit, peanuts.
        List<string> loads = [.. others.Split(", ")];
        loads.Insert(at, load);
        // At the beach they go by boat, and at night they sleep.
        Node Comes(string name, float x) => where.Place switch
        {
            Place.Beach => AsOne(AsOne(Carried(name, x)).At(0, 110), Pic("🛶", x, NearFeet + 90, 540)),
            Place.Forest when where.Mood == Mood.Night => AsOne(Pic(Food(name), x, NearFeet + 330, 430).Floating(), Friend(Ant, x, Pose.Sleep, .9f, NearFeet)),
            _ => Carried(name, x),
        };
        // Things on one page may differ in a single detail. Only the queen has both a crown and
        // six legs: frog and snail have just the crown, and the ant wears a hat. The four trees
        // differ in what hangs at x - 130 and x + 130, close to where V8 lets its apples fall
        // from. A name without a case, such as "sandwich", gets the plain Load. Being static, this
        // can't see where, so what depends on the place belongs in Comes.
        static Node Carried(string name, float x) => name switch
        {
            "queen" => Friend(Ant, x, Pose.Stand, 1.15f, NearFeet, wears: "👑"),
            "tree" or "🍋" or "🐦" or "🍌" => AsOne(Pic("🌳", x, -60, 720), AsOne(new[] { -130, 130 }.Select(side => Pic(name == "tree" ? "🍎" : name, x + side, 75 + side * .1f, 190)))),
            // They have a crown, too, or six legs.
            "frog" => Friend("🐸", x, Pose.Stand, 1.2f, NearFeet, wears: "👑"),
            "snail" => Friend("snail", x, Pose.Stand, 1.2f, NearFeet, wears: "👑"),
            "ant" => Friend(Ant, x, Pose.Stand, 1.15f, NearFeet, wears: "🎩"),
            "picnic" => Pic(Picnic, x, -200, 480),
            // There is a basket everywhere.
            "bench" => AsOne(Pic("scenery/bench", x, -270, 420), Pic("🧺", x, -120, 250).Floating()),
            "table" => AsOne(Table(x, NearFeet, 360, 230), Pic("🧺", x, NearFeet + 335, 250).Floating()),
            "boat" => AsOne(Pic("🧺", x, -150, 250).Floating(), Pic("🛶", x, -270, 430)),
            // Each is carried in a way of its own.
            "lemonade" => AsOne(Pic(Food(name), x - 90, NearFeet + 205, 430), Friend(Ant, x + 170, Pose.Pull, .8f, NearFeet).AtIt().FacingRight(), Pic("🎩", x + 212, NearFeet + 262, 140)),
            "biscuit" => AsOne(Pic(Food(name), x + 80, NearFeet + 190, 390), Friend(Ant, x - 170, Pose.Push, .8f, NearFeet).AtIt().FacingRight(), Pic("👒", x - 134, NearFeet + 245, 160)),
            "cake" => AsOne(Friend(Ant, x, Pose.Cheer, .9f, NearFeet), Pic(Food(name), x, NearFeet + 430, 380)),
            "juice" => AsOne(Pic(Food(name), x, NearFeet + 170, 380), Friend(Ant, x, Pose.Sit, .6f, NearFeet + 310)),
            _ => Load(Food(name), x, NearFeet, 2, 430),
        };
        return new(line, load, View(where, 1.4f, at * 200 - 200, 60, [where.Place == Place.Beach ? Flat("water", 0, -390, 1960, 340, "#5CC4F0", 0) : null, .. loads.Select((name, i) =>
        {
            // The four stand at -675, -225, 225 and 675. Near shrinks a drawing without moving its
            // feet: at .9 the x of -675 becomes -607.5, and adding .1f * x brings it back to -675;
            // NearFeet is treated likewise. What happens goes through Near, too, so callbacks can
            // use plain x and NearFeet.
            var x = i * 450 - 675;
            Node Near(params IEnumerable<IPiece?> what) => AsOne(what).Sized(.9f).At(.1f * x, .1f * NearFeet);
            return Spot(name, x, -130, 440, 560, Near(Comes(name, x)), name == load ? [Near(happens(x))] : []);
        })]), reply);
    }

    // The ants carry everything home to their queen.
    public Node V8()
    {
        // A callback draws its whole scene, for what happens doesn't go through Comes. So the
        // sandwich page repeats its Load below the mouse, and on the beach Panda gets a boat with
        // the same 110 and 90 as in Comes. The peanuts are asked for twice; the second time it is
        // night in the forest, and Comes lets the ants sleep.
        return WithCounter(AskOnPages(Place.Hills, "bear",
                Passes("Two slices of bread are hugging some cheese.", "sandwich", "lemonade, biscuit, peanuts", "There's a mouse in the cheese!",
                    new(Place.Hills), 1, x => [Friend("mouse", x, Pose.Cheer, .9f, 0).Meant().Comes(.2f), Load(Sandwich, x, NearFeet, 2, 430)]),
                Passes("It's made from lemons, and it's cold.", "lemonade", "peanuts, cake, biscuit", "Slurp! Panda was faster.", new(Place.Beach), 0, x => [Friend("panda", x, Pose.Drink, 1.1f, NearFeet + 110, Lemonade), Pic("🛶", x, NearFeet + 90, 540)]),
                Passes("Crack! Open the shells and eat the nuts.", "peanuts", "juice, sandwich, biscuit", "Crack! The squirrel can do it.", new(Place.Forest), 2,
                    x => [Friend("🐿️", x, Pose.Hold, 1.2f, NearFeet), Pic(Peanuts, x - 150, -110, 260).Floating(), Pic("💥", x - 150, 130, 200).Comes(.2f)]),
                Passes("Who has a crown and six legs?", "queen", "frog, ant, snail", "Good morning, Queen Ant!", new(Place.Garden), 1,
                    x => [Friend(Ant, x, Pose.Cheer, 1.25f, NearFeet), Pic("👑", x - 78, -80, 160).Bobs(0, 130, .1f), Pic("❤️", x + 100, 130, 200).Comes(.3f)]),
                Passes("It's round, and it has dark dots.", "biscuit", "sandwich, juice, peanuts", "Stop! The biscuit is running away.",
                    new(Place.Street), 2, x => [Pic(Biscuit, x, -200, 460).Turns(300, .1f, 1.4f).Moves(x - 330, -200, .1f, 1.4f), Load(null, x, NearFeet, 2, way: -330)]),
                Passes("Let's sit under the apple tree!", "tree", "🍋, 🐦, 🍌", "Plop, plop! Two apples.", new(Place.Hills), 0,
                    x => [Pic("🌳", x, -60, 720).Wobbles(4, .1f), Pic("🍎", x - 130, 60, 190).Moves(x - 130, -350, .3f, .4f), Pic("🍎", x + 130, 90, 190).Moves(x + 130, -350, .6f, .4f)]),
                Passes("Do we have juice? It's in a little box.", "juice", "lemonade, sandwich, peanuts", "Pssh! Now the ant is wet.", new(Place.Playground),
                    1, x => [Friend(Ant, x, Pose.Cheer, 1.3f, NearFeet), Pic("🧃", x, 130, 330), Pic("💦", x + 210, 280, 200).Comes(.2f)]),
                Passes("Stop, ants! Where is the pink cake?", "cake", "biscuit, peanuts, juice", "Sorry, ants. I was hungry.",
                    new(Place.Farm, Mood.Evening), 2, x => [Friend("bear", x, Pose.Eat, 1.15f, NearFeet, "🧁").Feels(Feeling.Yummy), Friend(Ant, x - 290, Pose.Beg, .8f, NearFeet)]),
                Passes("Let's eat outside, on our red blanket!", "picnic", "bench, table, boat", "Come and sit with Mei.",
                    new(Place.Park, Mood.Evening), 0, x => [Friend("mei", x - 110, Pose.SitOnTheGround, 1, NearFeet), Pic(Picnic, x + 190, -230, 400)]),
                Passes("Two little nuts are sleeping in one shell.", "peanuts", "sandwich, cake, biscuit", "Shh! They're asleep.", new(Place.Forest, Mood.Night),
                    1, x => [Pic("open peanut", x, NearFeet + 330, 500), Friend(Ant, x, Pose.Sleep, .9f, NearFeet), Pic("💤", x + 200, 230, 260).Comes(.2f)])),
            View(Place.Hills, 1.3f, 0, 60, Pic("🌳", 0, 130, 1150), Blanket(0, 1800), Friend("bear", -560, Pose.SitOnTheGround, 1.25f, -400).Feels(Feeling.Happy), Pic("🧁", 0, -230, 330),
                Friend(Ant, 330, Pose.Cheer, .9f, -400), Friend(Ant, 560, Pose.Cheer, 1.1f, -380), Friend(Ant, 800, Pose.Cheer, .9f, -400), Pic("👑", 500, -100, 130)))
            .Ends("bear", "Come, ants! Let's have a picnic together.");
    }
}
