/*
 * Builds the scenes and quizzes of parts V2 to V8 of one lesson about cooking dumplings, and each
 * V method returns the finished node tree of its part. Most parts are lists of question pages: a
 * spoken line, the answer word, a page with three choices, a reply, and usually a bigger scene
 * that follows. On such a page the answer word must equal the name of one choice, and that choice
 * is the one given "found" pieces. V5 and V8 also create their script here, and it finds its nodes
 * by name or index, so names and child order in those trees matter. Board, Near, Closer and Lies
 * set up the worktop that several parts share, while local functions hold what repeats within one
 * part.
 */
using static Kestova.Camps.AskedCards;

namespace Kestova.Camps;

// Whatever Fox makes of dough, somebody can wear it.
public sealed partial class C10_L04
{
    /// <summary>
    /// Height of a choice on the worktop. Lies uses it for the touch spot and also for the picture,
    /// so both move together. The picture sits 22 higher, less a drop for flat things: an ordinary
    /// one at 45 + 22 = 67, the roller at 67 - 140 = -73, the plate at 67 - 90 = -23, while their
    /// spots stay at 45.
    /// </summary>
    const float OnTable = 45;

    /// <summary>The kitchen's worktop from so near that nobody's feet are seen.</summary>
    static Node Board(Color color) => Worktops.Worktop(color).At(0, 95);

    /// <summary>Whoever stands behind the worktop, from near. The worktop's edge cuts them, wherever they are drawn.</summary>
    static Node Near(Node who) => Group("behind", -512, 215, 780, 650, new Mask(), AsOne(who).Sized(1.15f).At(736, -178));

    /// <summary>All of it from so near that little of the worktop's front is seen.</summary>
    static IEnumerable<Node> Closer(params IEnumerable<Node> pieces) => pieces.Select(piece => piece.At(piece.Position.X * 1.1f - 62, piece.Position.Y * 1.1f - 112).Sized(1.1f));

    /// <summary>
    /// Makes one choice that lies on the worktop: a touch spot called "name" with the picture
    /// "look" in it. The two are independent, so the spot "carrots" can show "🥕"; the page's answer
    /// is matched with the name, not with the picture. Spot and picture both take x in page
    /// coordinates. Pass "found" for the right choice only. Folding stands in a pattern below and
    /// must therefore remain a compile-time constant.
    /// </summary>
    static Node Lies(string name, Sprite look, float x, params IReadOnlyList<IPiece?> found)
    {
        // These four get another sprite from Kit.Lies. It has to happen before size and height are
        // worked out, because both go by the name of the sprite that is really drawn.
        if (look.Name is "🔪" or "🥄" or "🥖" or "🐟") look = Kit.Lies(look);
        // Eggs are small.
        var size = look.Name == "🥚" ? 380 : 364;
        // These are flat, and lie deeper.
        var y = OnTable + 22 - (look.Name switch { "roller" => 140, "🍽️" => 90, Folding => 76, _ => 0 });
        // The number of pieces decides, not what is in them: AsOne() without arguments is still
        // one piece, so it marks the right choice even when there is nothing more to show. With no
        // pieces at all the shorter call is used, and the spot is a wrong choice.
        return found.Count == 0 ? Spot(name, x, OnTable, 320, 320, Pic(look, x, y, size)) : Spot(name, x, OnTable, 320, 320, Pic(look, x, y, size), found);
    }

    // Fox goes from stall to stall, and the cart gets fuller with everything that is found.
    public Node V2()
    {
        // The order is the shopping list. Stall number n sells bought[n], and a cart with n things
        // shows the first n of them, each at the place with the same index in "heap". A new thing
        // needs an entry in both arrays and a stall of its own.
        Sprite[] bought = ["cabbage", "🥕", "🥚", Mushroom, "flour", "🧂"];
        (float X, float Y)[] heap = [(-70, 150), (50, 150), (170, 150), (-10, 240), (110, 240), (50, 330)];
        // Draws a cart with the first "full" things in it. Cart(2, ...) holds the cabbage at (-70,
        // 150) and the carrot at (50, 150); Cart(0, ...) is empty, and more than six changes
        // nothing, since Take stops at the end of "heap". The things come before the cart in the
        // group, so its side covers their lower part. Positions in "heap" are relative to the
        // cart, and so it can be moved and sized as a whole.
        Node Cart(int full, float x, float y, float size) =>
            AsOne([.. heap.Take(full).Select((at, i) => Pic(bought[i], at.X, at.Y, 165)), Pic("wooden-cart", 0, 0, 470)]).At(x, y).Sized(size);

        // One question at a market stall. "number" counts from 0 and does several jobs: it picks
        // the goods, says how full Fox's cart is on arrival (what was bought before, not this
        // thing yet), and sets the place of the right choice and the shift of the scene that
        // follows, from 200 at the first stall to 200 - 5 * 90 = -250 at the last. "others" needs
        // two sprites, because two of the three places are left for wrong choices. Snow is added
        // to whatever hour is given, on the page and in the scene after it.
        QuestionPage Stall(int number, Place place, Mood hour, Color awning, string line, string answer, string reply, Sprite[] others, params IReadOnlyList<Node> then)
        {
            // Moves the right choice about without chance: stalls 0 to 5 get the places 1, 0, 2,
            // 1, 0, 2. For stall 4 that is (4 * 2 + 1) % 3 = 0. Each place comes twice, and never
            // two times running.
            var right = (number * 2 + 1) % 3;
            // Counts the wrong choices while the three places are filled. The name is made before
            // the counter goes up, so they are called "other 0" and "other 1" and take others[0]
            // and others[1]. The lambda below changes this variable, so its sequence may run only
            // once; a second run would reach past the end of "others".
            var wrong = 0;
            return new QuestionPage(line, answer, Page(place, hour | Mood.Snow,
            [
                Friend("fox", -700, Pose.Stand, 1.25f, -300), Cart(number, -590, -190, 1.3f),
                // The whole stall, on its two posts.
                Box(-205, 60, 30, 800, 10, "#C98E5C", "#8F5E33"), Box(905, 60, 30, 800, 10, "#C98E5C", "#8F5E33"),
                .. SideBySide(10, 116).Select((x, i) => Box(350 + x, 385, 118, 150, 40, i % 2 == 0 ? awning : Color.White, i % 2 == 0 ? awning.Darker(.1f) : "#E2E6EF")),
                Box(350, 455, 1190, 40, 10, awning.Darker(.1f)),
                Table(370, Ground, 1200, 250, "#E9A36B"),
                .. new[] { 0f, 370, 740 }.Select((x, i) => i == right ? Lies(answer, bought[number], x, AsOne()) : Lies($"other {wrong}", others[wrong++], x)),
            ]).Bare(Furnishing.Stall), reply).Then(View(place, hour | Mood.Snow, 1.5f, 200 - number * 90, 60, then));
        }

        // What falls into the cart is seen from near.
        return By(new C10_L04_V2(), () => AskOnPages(Place.Market, "fox",
            Stall(0, Place.Market, Mood.Day, "#F2647A", "Number one is a big green ball of leaves.", "cabbage", "I'm strong! What else?", ["🍏", "🍐"],
                Friend("fox", -380, Pose.Carry, 1.5f, -400, "cabbage").Feels(Feeling.Effort), Cart(0, 420, -130, 1.8f)),
            Stall(1, Place.Garden, Mood.Day, "#FF9F4A", "Number two is long and orange.", "carrots", "One carrot for the pot, none for Rabbit.", ["🍊", "🥒"],
                Friend("fox", -560, Pose.Refuse, 1.35f, -400), Cart(2, 40, -130, 1.8f), Friend("rabbit", 640, Pose.Beg, 1.3f, -400).Feels(Feeling.Hungry)),
            Stall(2, Place.Farm, Mood.Day, "#57C568", "Number three comes from a hen.", "eggs", "Please don't run now!", ["🧀", "🥛"],
                Friend("fox", -500, Pose.Push, 1.35f, -400).AtIt().Feels(Feeling.Worried), Friend("🐔", 250, Pose.Sit, 1.1f, 110).Floating().Meant(), Cart(3, 180, -130, 1.8f)),
            Stall(3, Place.Forest, Mood.Evening, "#8C6FD6", "Number four has a hat and one leg.", "mushrooms", "Hop in, Mister Mushroom!", ["🧅", "🍋"],
                Friend("fox", -560, Pose.Bow, 1.4f, -400), AsOne(Pic(Mushroom, 0, 0, 400), Pic("bow-tie", 0, -40, 130)).At(160, 330).Bobs(0, 60, .1f), Cart(3, 160, -130, 1.8f)),
            Stall(4, Place.Street, Mood.Evening, "#4C8DEB", "Number five is white, and it makes a cloud.", "flour", "Help! I can't see anything!", ["🥛", "🧄"],
                Friend("fox", -480, Pose.Cheer, 1.35f, -400), Pic("flour", -535, 230, 540).Turned(180), Cart(4, 260, -130, 1.8f), Pic("☁️", -820, -200, 460),
                    Pic("☁️", -130, -260, 420), Pic("☁️", 640, 300, 420)),
            Stall(5, Place.Market, Mood.Night, "#F2647A", "The last one is white, too. One spoonful is enough!", "salt", "Finished! Who's going to push me home?", ["🧄", "🥖"],
                Friend("mouse", -460, Pose.Push, 1.25f, -400).AtIt().Feels(Feeling.Effort), Friend("fox", 200, Pose.Cheer, 1.1f, -120).Floating().Meant(), Cart(3, 160, -130, 1.8f))));
    }

    // Everybody cooks, and some of it lands on Fox.
    public Node V3()
    {
        // Six questions, each in another place with another cook. The choices stand at x = 0, 350
        // and 700, and are either little framed scenes (Does) for something one does, or things on
        // the worktop (Lies). In each question the one choice with an AsOne() at its end bears the
        // answer's name. When you change an answer, change that name too, or the page has no
        // choice that fits it.
        return By(new C10_L04_V3(), () => AskOnPages(Place.Kitchen, "grandpa",
            new QuestionPage("Your hands were in the garden. What comes first?", "wash", Cooks(new(Place.Garden), "#8FD3A0", Friend("mei", -620, Pose.Shrug, 1.1f).Dressed(hands: "#7A5236"),
                Does("chop", 0, Place.Kitchen, Friend("mei", 0, Pose.Hold, 1.7f, -520, "🔪")),
                Does("wash", 350, Place.Bathroom, Friend("mei", -110, Pose.Wash, 1.5f, -470), AsOne()),
                Does("boil", 700, Place.Kitchen, Friend("mei", 110, Pose.Cook, 1.45f, -470))),
                "Mei has clean hands. Fox has a clean beard!").Then(View(Place.Bathroom, Mood.Day, 1.3f, Friend("mei", -300, Pose.Wash, 1.45f, -400).FacingRight(),
                    Friend("fox", 520, Pose.Cheer, 1.4f, -400).Behind(Pic(Foam, 0, 0, 0), .33f, .7f), Pic("🫧", -700, 200, 260).Moves(-670, 420, .2f, 2),
                        Pic("🫧", 130, 260, 240).Moves(170, 430, .5f, 2))),
            new QuestionPage("The cabbage is too big for a dumpling. What must Grandpa do?", "chop", Cooks(new(Place.Kitchen), "#D9A06B", Friend("grandpa", -620, Pose.Think, 1, Ground + 70),
                Does("chop", 0, Place.Kitchen, Friend("grandpa", 0, Pose.Hold, 1.7f, -480, Knife), AsOne()),
                Does("wash", 350, Place.Bathroom, Friend("grandpa", -110, Pose.Wash, 1.3f, -470)),
                Does("taste", 700, Place.Restaurant, Friend("grandpa", 0, Pose.Eat, 1.4f, -470, "🥄"))),
                "Chop, chop! And Fox has green hair.").Then(AtTable(new(Place.Kitchen), -200, [Works("grandpa", -330, Knife),
                    Friend("fox", 460, Pose.Stand, 1.4f, -440, wears: Chopped).Feels(Feeling.Surprised)],
                    Pic(Chopped, 800, -170, 270))),
            new QuestionPage("It's flour and water, and it sticks to Jun's fingers.", "dough", Cooks(new(Place.Classroom), "#FFC95E", Friend("jun", -620, Pose.Shrug, 1.1f).Dressed(hands: "#FFF3D9"),
                Lies("flour", "flour", 0), Lies("salt", "🧂", 350), Lies("dough", Dough, 700, AsOne())),
                "And to his ears! Fox has made a hat.").Then(View(Place.Classroom, Mood.Day, 1.3f, Friend("jun", -380, Pose.Ears, 1.45f, -400).Dressed(hands: "#FFF3D9").Feels(Feeling.Surprised),
                    Friend("fox", 420, Pose.Cheer, 1.4f, -400, wears: Dough))),
            new QuestionPage("Put this side on that side and press.", "fold", Cooks(new(Place.LivingRoom, Mood.Evening), "#B79BE8", Friend("pip", -620, Pose.Think, 1.2f, Ground + 100),
                Lies("chop", Chopped, 0), Lies("fold", "🥟", 350, AsOne()), Lies("mix", "🥣", 700)),
                "Pip folded a moon. Fox folded a sock.").Then(View(Place.LivingRoom, Mood.Evening, 1.3f, Friend("pip", -360, Pose.Hold, 1.75f, -400, "🥟").Feels(Feeling.Proud),
                    Friend("fox", 400, Pose.Hold, 1.35f, -370, Sock).Feels(Feeling.Shy))),
            new QuestionPage("Big bubbles! What is the water doing?", "boil", Cooks(new(Place.CampSite), "#F2647A", Friend("bear", -640, Pose.Stand, 1),
                Lies("boil", Hob, 0, AsOne()), Lies("ice", "🧊", 350), Lies("glass", "🥛", 700)),
                "<by=bear>It's boiling! And who's washing trousers in my soup?").Then(View(Place.CampSite, Mood.Day, 1.3f, Friend("bear", -560, Pose.Head, 1.35f, -400).Feels(Feeling.Surprised),
                    Pic(Sock, 130, 300, 280).Bobs(-60, 50, .1f), Pic(Trousers, 380, 310, 300).Bobs(60, 50, .4f), Pic("boiling-pot", 250, -60, 620).Trembles())),
            new QuestionPage("Is there enough salt? How does Fox find out?", "taste", Cooks(new(Place.Restaurant), "#8FB4DC", Friend("fox", -620, Pose.Think, 1.05f),
                Does("smell", 0, Place.Restaurant, WithSoup(Pose.Nose)), Does("taste", 350, Place.Restaurant, WithSoup(Pose.Eat, "🥄"), AsOne()), Does("listen", 700, Place.Restaurant, WithSoup(Pose.Listen))),
                "He tasted it ten times. Now the bowl is empty.").Then(AtTable(new(Place.Restaurant), 0, [Friend("fox", -260, Pose.Eat, 1.5f, -430, "🥄").Round(1).Feels(Feeling.Yummy)],
                    Pic("plain-bowl", 420, -110, 480)))));

        // Fox behind a table with a bowl of soup, for the three choices of the last question,
        // which differ only in his pose and in what he holds. The order is Fox, table, bowl: the
        // table hides his lower half, and the bowl stands in front of both. Without "holds" his
        // paws are empty.
        static Node WithSoup(Pose pose, Sprite? holds = null) => AsOne(Friend("fox", 0, pose, 1.45f, -420, holds), Box(0, -560, 1000, 300, 40, "#D9A06B", "#A8703F"), Pic("soup", 0, -340, 430));

        // A picture of it stands there.
        static Node Does(string name, float x, Place place, Node who, params IReadOnlyList<IPiece?> found)
        {
            // The frame has the same place and size as the spot around it, so the whole picture
            // can be touched; change these four numbers in all three calls together. The scene
            // gets a copy of "who", and the node that was passed in stays out of the tree. Only
            // one of the two branches below runs, so one picture is made for each choice.
            Node Picture() => Framed(Page(place, who.Copy()), x, 130, 310, 460);
            return found.Count == 0 ? Spot(name, x, 130, 310, 460, Picture()) : Spot(name, x, 130, 310, 460, Picture(), found);
        }

        // The page on which a cook asks: the cook from near, the worktop in the colour "cloth",
        // then the choices. Closer enlarges them all by the same rule, so they keep their places
        // towards each other: a choice made at x = 350 lands at 350 * 1.1 - 62 = 323, one at 700
        // lands at 708. Give positions as they are before that step. Only the kitchen gets
        // snowfall; elsewhere the entry is null, which Page is given as it is.
        static Node Cooks(Backdrop place, Color cloth, Node who, params IReadOnlyList<Node> things) =>
            Page(place, [place.Place == Place.Kitchen ? Snowfall() : null, .. Closer([Near(who), Board(cloth), .. things])]).Bare(Furnishing.Table);
    }

    /// <summary>
    /// The first three lists belong together by position: word i, the page on which it is taught,
    /// and the scene for its question. All have six entries, so a word that is added, dropped or
    /// moved must be changed in all three. The last list is different: two pictures, a cabbage and
    /// a roller, of things that are not among the six words. Some numbers follow the text as well,
    /// such as the twenty slices in rows of ten for "twenty pieces out of one carrot".
    /// </summary>
    public Node V4() => TellAndAsk(
        [
            Taught("recipe", "Grandma wrote this recipe for me.", "It tells the cook what to do. What is it?"),
            new("ingredients",
                Ingredients, "We need four ingredients for the filling.", "There are four of them, and they aren't in the pot yet. What are they?"),
            Taught("dough", "Then we're going to roll the dough until it's thin.", "It's soft, white and a little sleepy. What is it?"),
            Taught("chop", "I chop slowly, and my fingers stay away from the knife.", "How do you make twenty pieces out of one carrot?"),
            Taught("fold", "We fold it in the middle, like a letter.", "You can do this with paper and make a boat."),
            Taught("boil", "Dumplings boil until they float to the top.", "What does very hot water do?"),
        ],
        [
            Page(Place.LivingRoom,
                Friend("grandma", -120, Pose.Write, .85f),
                Big(Recipe, 220, -90, 400)),
            Page(Place.Kitchen,
                Friend("grandpa", 70, Pose.Cheer, .9f),
                TableEdge(-238, "#F2A0A0"),
                Big("cabbage", -180, -170, 210).Comes(.2f),
                Big("🥕", -5, -175, 190).Comes(.6f),
                Big("🥚", 150, -185, 160).Comes(1),
                Big("🧂", 300, -170, 200).Comes(1.4f)),
            Page(Place.Kitchen,
                Friend("grandpa", 70, Pose.Hold, .9f, holds: Pin),
                TableEdge(-238, "#E9A36B"),
                Pic("flour", -190, -170, 210)),
            Page(Place.Kitchen,
                Friend("grandpa", 70, Pose.Hold, .9f, Ground + 25, Knife),
                TableEdge(-238, "#E9A36B"),
                Pic(Chopped, -180, -200, 210), Pic("cabbage", 320, -180, 200)),
            Page(Place.Kitchen,
                Friend("pip", -60, Pose.Hold, 1.15f, holds: Folding),
                TableEdge(-238, "#8FC7EA"),
                Big("✉️", 250, -170, 240)),
            Page(Place.Kitchen,
                Friend("fox", -170, Pose.Stand, .85f, -330).Feels(Feeling.Hungry), Friend("mouse", 320, Pose.Cheer, 1, -290),
                Boils(70, -110, 500, "🥟", "🥟", "🥟"))
        ],
        [
            // The dough is never quite done with them.
            View(Place.Kitchen, Mood.Day, 1.3f, Pic(Recipe, 0, 10, 680), Friend("grandpa", -640, Pose.Read, 1, -400, wears: "cooks-hat").Moves(-470, -400, .2f, .5f)),
            AtTable(new(Place.Kitchen, Mood.Evening), 0, [Friend("grandpa", 0, Pose.Cheer, 1.45f, -420)],
                new[] { "cabbage", "🥕", "🥚", "🧂" }.Select((thing, i) => Pic(thing, -345 + i * 230, -170, 290).Bobs(0, 190, .2f + i * .25f))),
            View(Place.Kitchen, Mood.Night, 1.3f, Table(0, -430, 1000, 220, "#E9A36B"), AsOne(Pic(Dough, 0, 0, 560).Floating(), Pic("nightcap", 30, 220, 330)).At(0, -10).Grows(1.2f, .3f, 1.6f), Pic("💤", 330, 300, 220).Comes(.5f)),
            AtTable(new(Place.Kitchen), 100, [Friend("grandpa", 0, Pose.Hold, 1.5f, -460, "🔪").Does(Pose.Clap, 1)],
                [.. InRows(20, 10, 92, 96, 0, -265).Select(at => Pic(Slice, at.X, at.Y, 112)), Pic("🌿", 560, -250, 190).Turned(60), Pic(Slice, 520, -300, 100)]),
            View(Place.LivingRoom, Mood.Day, 1.3f, Friend("pip", -210, Pose.Hold, 1.4f, -400, Sheet), Group("boat", 240, -210, 0, 0, Friend("mouse", -40, Pose.Cheer, .75f, 0), Pic("paper boat", 0, 0, 480).Floating()).Bobs(0, 50, .3f).Bobs(0, 50, 1)),
            View(Place.Kitchen, Mood.Evening, 1.3f, Boils(0, -40, 860, "🥟", Sock, "🥟"), Friend("pip", -620, Pose.Clap, 1.35f, -400), Friend("fox", 620, Pose.Beg, 1.15f, -400)),
        ],
        [Page(Place.Street, Pic("cabbage", 0, -20, 640)), Page(Place.Hills, Pic("roller", 0, -20, 640))]);

    // An egg, a dough, a cabbage and a soup: what each of them is, what it does then, and what becomes of it.
    public Node V5()
    {
        // Where the egg, and the dough in Fox's paws, are drawn in their scenes. It counts from
        // the middle before Seen moves everything 300 to the right, so on the page it is -420 +
        // 300 = -120.
        const float x = -420;
        // The front edge of a table for these scenes, larger than the usual one. Its place in a
        // list matters: whoever comes before it stands behind the table, and what comes after it
        // lies on top or in front.
        static Node Edge(Color cloth) => TableEdge(-155, cloth).Sized(1.3f);
        // Puts all pieces of a scene into one group and moves that by 300, so the scenes can be
        // written around their own middle. A hen at -900 stands at -600, and Grandpa at -40 stands
        // at 260, which keeps the right side free for the word cards at x = 765.
        static Node Seen(Place place, params IEnumerable<IPiece?> with) => Page(place, AsOne(with).At(300, 0));
        (Node Before, Node Then, Node After, string First, string Second)[] pairs =
        [
            (Seen(Place.Farm, Friend("🐔", -900, Pose.Listen, 1.6f).FacingRight(), Pic("🪹", x, -190, 560), Pic("🥚", x, 10, 420)),
                // It can still run away.
                Seen(Place.Farm, Friend("🐔", -900, Pose.Head, 1.6f).FacingRight().Feels(Feeling.Surprised),
                    AsOne(Pic("👟", x - 90, -260, 230), Pic("👟", x + 100, -260, 230), Pic("🥚", x, -50, 460)).Bobs(-90, 90, .1f).Bobs(90, 90, .8f)),
                Seen(Place.Farm, Friend("🐔", -900, Pose.Clap, 1.6f).FacingRight(), Pic("🥚", x - 80, 210, 290).Bobs(0, 50, .2f, .4f).Bobs(0, 50, 1.1f, .4f),
                    Pic("rubber-duck", x + 120, 210, 210).Bobs(0, 40, .5f, .4f), Pic(Hob, x, -70, 580)),
                "Nobody has cooked this egg. It's [raw].", "Let's [boil] it for ten minutes!"),
            (Seen(Place.Kitchen, Friend("fox", x, Pose.Hold, 1.3f, Ground + 10, Dough), Edge("#E9A36B"), Pic("flour", -850, -30, 330), Pic("roller", -50, -150, 360)),
                Seen(Place.Kitchen, Friend("fox", -760, Pose.Cheer, 1.3f).Feels(Feeling.Laughs), Edge("#E9A36B"),
                    Pic(Dough, -290, -20, 500).Grows(.85f, .3f, .2f).Grows(1, .5f, .3f).Grows(.85f, 1.2f, .2f).Grows(1, 1.4f, .3f),
                    Friend("mouse", -290, Pose.Jump, .8f, 130).Floating().Meant().Bobs(0, 130, .5f, .35f).Bobs(0, 130, 1.4f, .35f)),
                Seen(Place.Kitchen, Friend("fox", -700, Pose.Hold, 1.2f, Ground + 40, Sock).Feels(Feeling.Proud), Edge("#E9A36B"), Pic(Folding, -220, -30, 480)),
                "Touch the dough! It's warm and [soft].", "Now we [fold] it in the middle."),
            (Seen(Place.Playground, Friend("bear", -740, Pose.Kick, 1.05f), Pic("cabbage", -400, -220, 330), Friend("grandpa", -40, Pose.Hold, 1, holds: "🔪", wears: "cooks-hat")),
                Seen(Place.Playground, Friend("bear", -740, Pose.Mouth, 1.05f).Feels(Feeling.Surprised), Friend("grandpa", -40, Pose.Shrug, 1).Feels(Feeling.Surprised), Pic("cabbage", -400, -220, 330).Moves(-40, 290, .1f, .6f)),
                Seen(Place.Kitchen, Friend("grandpa", -440, Pose.Hold, 1.35f, Ground + 30, Knife), Edge("#E9A36B"), Pic(Chopped, -800, -120, 280), Pic(Chopped, -80, -120, 280)),
                "A green football? No, it's a [cabbage].", "Grandpa has a knife. Now he can [chop] it."),
            (Seen(Place.Restaurant, Friend("panda", -740, Pose.Hold, 1.35f, holds: "🥄").Feels(Feeling.Hungry), Edge("#F2A0A0"), Pic("soup", -260, 20, 600)),
                // It comes out of both ears.
                Seen(Place.Restaurant, Friend("panda", -740, Pose.Shoulders, 1.35f).Feels(Feeling.Spicy), Pic("☁️", -930, 330, 190).Moves(-1040, 440, .1f, 1.2f),
                    Pic("☁️", -550, 330, 190).Moves(-440, 440, .1f, 1.2f), Edge("#F2A0A0"), Pic("soup", -260, 20, 600)),
                Seen(Place.Restaurant, Friend("panda", -740, Pose.Eat, 1.35f, holds: "🥄").Round(.7f).Feels(Feeling.Yummy), Edge("#F2A0A0"), Pic("plain-bowl", -260, -40, 520)),
                "Be careful! The soup is [hot].", "Blow on it! Now we can [taste] it."),
        ];
        // The answers in the order of the questions. words[i] must be the word in brackets in
        // sentences[i], and others[i] has the two wrong words for the same question. The words
        // must differ from one another, because cards and sentences are looked up by word with
        // Array.IndexOf, which finds the first match only.
        string[] words = ["raw", "boil", "soft", "fold", "cabbage", "chop", "hot", "taste"];
        // Lays the pairs out flat: first and second sentence of picture 0, then those of picture
        // 1, and so on. C10_L04_V5 relies on this order when it divides the question number by
        // two: question 5 is picture 5 / 2 = 2, the cabbage, and place 5 % 2 = 1, its second
        // sentence, with "chop".
        string[] sentences = [.. pairs.SelectMany(p => new[] { p.First, p.Second })];
        // The order of the cards: boil, cabbage, chop, fold, hot, raw, soft, taste. It is the same
        // on each run and in each language setting, since it compares ordinally. "cards",
        // "cardTransList" and the numbers in "now" all go by this order and not by that of
        // "words", so don't mix the two kinds of index.
        string[] mixed = [.. words.Order(StringComparer.Ordinal)];
        // Words of its kind, and none of them makes sense there.
        string[] others = ["hot, soft", "fold, taste", "hot, taste", "boil, taste", "soft, hot", "boil, taste", "raw, soft", "boil, fold"];
        // One book for pictures, lines and papers, so that the sentences fit below the pictures.
        // Take sizes from it instead of writing numbers here.
        var book = SentenceBook.Subtitled;
        // The script with its data. It has eight questions for four pictures, and each picture has
        // three children in a fixed order: before, after the first answer, after the second.
        // ClickedRight shows child Place + 1, so the order of the three is the story. Lacks
        // reports it if there are too few pictures or if one has fewer than three children. The
        // second and third child are put in as Later, since the first is the one to begin with.
        var part = new C10_L04_V5
        {
            problems = [.. sentences.Select((s, i) => new Question
            {
                _questionText = "",
                _questionAudio = Spoken(SentenceScenes.Heard(s)),
                _answer = words[i],
            })],
            cards = [.. mixed.Select(word =>
            {
                // Goes from the card's place back to the question's place. "boil" is the first
                // card but the second word, so it gets sentences[1], the one about ten minutes,
                // and not sentences[0]. Every entry of "mixed" comes from "words", so the search
                // can't fail.
                var whole = SentenceScenes.Whole(sentences[Array.IndexOf(words, word)]);
                // The bare word is both identifier and description. The identifier has to be
                // spelled like the question's _answer, and ClickedRight fills the gap from a
                // _description, so a longer text there would land in the middle of the sentence.
                // The whole sentence, without its brackets, is kept for the right answer, as text
                // and as sound.
                return new Card { _identifier = word, _description = word, _rightdescription = whole, _rightaudio = Spoken(whole) };
            })],
            obj = [.. pairs.Select(p => new Node("picture") { With = { book.Picture(p.Before), Later(book.Picture(p.Then)), Later(book.Picture(p.After)) } }.Fill())],
            cardTransList = [.. mixed.Select(Pictured)],
        };
        // The tree the script works on. It reads "txt" as line, then picture, so there are two
        // groups of four sentences, first sentences and second ones, and not four groups of two.
        // For each question "now" lists card numbers in the order of "mixed": for "raw" with "hot"
        // and "soft" these are 5, 4 and 6, arranged by Among. There are three places, so a
        // question can have the right word and two others, not more.
        return On(Place.Kitchen, Scene(part,
            new Node("pictures") { With = { part.obj } }.Fill(),
            Group("few", 0, 0, 0, 0, new AFewAtATime
            {
                things = part.cardTransList,
                now = [.. words.Select((word, i) => string.Join(',', Among(word, i, others[i].Split(", ")).Select(w => Array.IndexOf(mixed, w))))],
                places = [new(765, 282), new(765, 62), new(765, -158)],
            }),
            // The second sentence lies on the first one.
            Group("txt", 0, 0, 0, 0, new[] { pairs.Select(p => p.First), pairs.Select(p => p.Second) }.Select(both => Group("line", 0, book.Line, 0, 0, both.Select(Written)))),
            Group("cards", 0, 0, 0, 0, part.cardTransList)));

        // Who can't read it sees what it means.
        static Node Pictured(string word)
        {
            // Starts from an ordinary word card and changes it below. The path "face", then "text"
            // must exist in what CardNode returns.
            var card = CardNode(word, 340, 206);
            // Moves the word to the lower part of the card and sets its letters to 50, which
            // leaves the upper part free for the picture that is added at y = 32.
            var text = card["face"]["text"];
            (text.Position, text.Size, text.Get<Label>()!.FontSize) = (new(0, -68), new(-16, -150), 50);
            // The picture for the meaning. A word without a line of its own is taken as the name
            // of a sprite, which holds for "cabbage" alone among the eight; a new word needs
            // either such a sprite or its own case. The pillow and the folding hands are drawn at
            // 200, the others at 144.
            card["face"].Add(Pic(word switch { "raw" => RawEgg, "boil" => Hob, "soft" => "pillow", "fold" => Folding, "chop" => Chop, "hot" => "🔥", "taste" => Taste, _ => word }, 0, 32, word is "soft" or "fold" ? 200 : 144));
            return card;
        }

        // Makes one sentence on its paper. Select passes the position as the second argument, so
        // "number" is the picture within a line, from 0 to 3, and not the question. Only the
        // sentences of picture 0 are there from the start; TellQuestion shows the others when
        // their picture comes, and it also decides which of the two lines is seen.
        Node Written(string sentence, int number)
        {
            // The gap is 330 wide, and the label that goes into it below has the same width.
            // Change both together, or the word no longer sits in the middle of its gap.
            var line = Gapped(sentence, SentenceBook.Letters, 330, SentenceBook.Widest);
            // The label for the answer, in green. ClickedRight reaches it by the path "gap",
            // "text" and writes the word of the right card into it, so neither name may change.
            line["gap"].Add(Text("", SentenceBook.Letters, 0, 0, 330, color: Color.Green.Darker(.3f), weight: 800));
            // Each sentence has its own paper, and that is how the second one can cover the first.
            // The group "line" already stands at the height book.Line, so the same amount is taken
            // off here, or the paper would be moved twice. It goes in as child 0 to lie behind the
            // words; the gap is found by its name, so the shift in the children's order does no
            // harm.
            var paper = book.Paper();
            paper.Position -= new Vector2(0, book.Line);
            line.Add(paper, 0);
            return number == 0 ? line : Later(line);
        }
    }

    // In the restaurant Fox is the waiter. What he brings isn't always food.
    public Node V6()
    {
        // Seven questions in which somebody is served. Where the answer is a thing, Served lays
        // three of them on a table; where it is something one does, three small scenes stand side
        // by side, made by OfKnife, Pip or OfBear. The question about folding has no scene after
        // it: its right choice brings a second picture along instead, Pip with the finished
        // dumpling.
        return AskOnPages(Place.Restaurant, "mum",
            Served(Place.Library, "Chop, fold, boil! Grandpa can't read it without his glasses.", "recipe", "The old recipe has flour on every line.", Friend("grandpa", -680, Pose.Eyes, 1.2f, -414), "#F2A0A0",
                [Lies("newspaper", "📰", -20), Spot("recipe", 350, 90, 380, 440, Pic(Recipe, 350, 90, 440), AsOne()), Lies("book", "📕", 700)],
                View(Place.Library, Mood.Day, 1.3f, Friend("grandpa", -330, Pose.Hold, 1.35f, -400, Recipe).Behind(Pic("round glasses", 0, 0, 0), 0, .8f),
                    Pic(Recipe, 380, 30, 780).Floating(), AsOne(InRows(3, 1, 0, 242, 620, 0).Select(at => Pic("☁️", at.X, at.Y, 170).Comes(.2f))))),
            Served(Place.Garden, "Cabbage, carrot, egg and salt: what are they?", "ingredients", "Four ingredients! Who's going to cook them?",
                Friend("panda", -680, Pose.Shrug, 1.2f, -414), "#8FD3F5",
                [Lies("ingredients", Ingredients, 0, AsOne()), Lies("grapes", "🍇", 350), Lies("bread", "🥖", 700)],
                // He carries them on his head.
                View(Place.Garden, Mood.Day, 1.5f, Friend("fox", -580, Pose.Beg, 1.3f, -440), Friend("grandpa", 580, Pose.PointUp, 1.2f, -440), Friend("panda", 0, Pose.Hold, 1.35f, -590, "🥕"),
                    AsOne(Pic("🥚", 10, 350, 110), Pic("🧂", 0, 250, 170), Pic("cabbage", 0, 100, 230)).At(0, 105).Wobbles(4, .2f, .4f))),
            Served(Place.Restaurant, "Push it with one finger, and it comes back slowly.", "dough", "It's as soft as a bed. Fox is asleep again!", Friend("jun", -470, Pose.Point, 1.2f, -414), "#FFD98A",
                [Lies("dough", Dough, 0, AsOne()), Lies("plate", "🍽️", 350), Lies("ice", "🧊", 700)],
                View(Place.Restaurant, Mood.Day, 1.5f, Friend("jun", -560, Pose.Push, 1.4f, -400).AtIt().Feels(Feeling.Happy), Friend("fox", 250, Pose.Sleep, .9f, 185).Floating().Meant(), Pic(Dough, 230, -20, 1050), Pic("💤", 620, 400, 220).Comes(.3f))),
            new QuestionPage("Knock, knock, knock! What is the knife doing?", "chop", View(Place.Kitchen, Mood.Day, 1.3f,
                Friend("owl", -790, Pose.Listen, 1.1f, -400),
                Spot("butter", -330, 50, 440, 640, OfKnife(-330, Friend("grandpa", 0, Pose.Hold, 1.45f, -480, "table-knife", "cooks-hat"), Pic("🍞", -150, -170, 300), Pic("🧈", 160, -190, 250))),
                Spot("chop", 160, 50, 440, 640, OfKnife(160, Friend("grandpa", 0, Pose.Hold, 1.45f, -480, "🔪", "cooks-hat").Bobs(0, -50, .2f, .2f).Bobs(0, -50, .8f, .2f).Bobs(0, -50, 1.4f, .2f), Pic("cabbage", -170, -150, 300), Pic(Chopped, 150, -190, 240)), AsOne()),
                Spot("wash", 650, 50, 440, 640, OfKnife(650, Friend("grandpa", 0, Pose.Hold, 1.45f, -480, "🔪", "cooks-hat"), Pic("🫧", -160, -130, 300), Pic("🧽", 160, -190, 230)))), "Small, smaller, smallest!")
                .Then(AtTable(new(Place.Kitchen), 0, [Works("grandpa", -480, Knife)], Pic(Chopped, 0, -100, 460), Pic(Chopped, 380, -150, 320), Pic(Chopped, 640, -190, 190),
                    Friend("mouse", 800, Pose.Eat, .6f, -240, Chopped).Meant())),
            new("Two sides are coming together. What is Pip doing?", "fold", View(Place.Beach, Mood.Day, 1.25f,
                Pip("roll", -540, Friend("pip", -540, Pose.Hold, 1.5f, -400, Pin)),
                Pip("fold", 0, Friend("pip", 0, Pose.Hold, 1.5f, -400, Folding), Friend("pip", 0, Pose.Hold, 1.5f, -400, "🥟").Feels(Feeling.Proud)),
                Pip("stir", 580, Friend("pip", 580, Pose.Hold, 1.5f, -400, "🥣"))), "A dumpling on the beach! No sand in it, please."),
            Served(Place.Mountains, "Listen! This water is ready for the dumplings.", "boil", "A frog! That isn't on the menu.", Friend("bear", -680, Pose.Listen, 1.2f, -414), "#F7B98F",
                [Lies("soup", "soup", 0), Lies("pan", "🍳", 350), Lies("boil", Hob, 700, AsOne())],
                View(Place.Mountains, Mood.Day, 1.3f, Friend("bear", -520, Pose.Mouth, 1.35f, -400).Feels(Feeling.Surprised), Friend("🐸", 280, Pose.Cheer, 1.05f, -130).Floating().Meant(),
                    Pic("boiling-pot", 280, -110, 620))),
            new QuestionPage("Bear is trying a little soup. What's he doing?", "taste", View(Place.Restaurant, Mood.Evening, 1.3f,
                Friend("mouse", -780, Pose.Think, 1.1f, -400),
                Spot("stir", -330, 50, 440, 640, OfBear(-330, Friend("bear", 0, Pose.Hold, 1.2f, -300, "🥄"))),
                Spot("taste", 160, 50, 440, 640, OfBear(160, Friend("bear", 0, Pose.Eat, 1.2f, -300, "🥄")), AsOne()),
                Spot("balance", 650, 50, 440, 640, OfBear(650, Friend("bear", 0, Pose.Cheer, 1.2f, -300).OnFace(Pic("🥄", 0, 0, 0), -.4f, .42f)))), "<by=bear>That was your soup, Mouse. Sorry!")
                .Then(View(Place.Restaurant, Mood.Evening, 1.3f, Friend("bear", -330, Pose.Eat, 1.4f, -400, "🥄").Round(1).Feels(Feeling.Yummy),
                    Friend("mouse", 440, Pose.Hold, 1.7f, -400, "plain-bowl").Feels(Feeling.Sad))));

        // A small kitchen scene for the choices about the knife: the cook, then the table over his
        // lower half, then what lies on it. Height and size repeat those of the spot it goes into,
        // and x must be the spot's x, or picture and touch area come apart.
        static Node OfKnife(float x, Node who, params IEnumerable<Node> there) => Framed(Page(Place.Kitchen, [who, Box(0, -400, 1000, 260, 40, "#D9A06B", "#A8703F"), .. there]), x, 50, 440, 640);

        // A choice that is only a figure, without a frame, so the beach shows behind it. The
        // figure is placed in page coordinates, and its x has to be the same as the x given here.
        // As in Lies, a choice without "found" pieces is a wrong one.
        static Node Pip(string name, float x, Node waits, params IReadOnlyList<IPiece?> found) => found.Count == 0 ? Spot(name, x, -60, 440, 660, waits) : Spot(name, x, -60, 440, 660, waits, found);

        // Bear behind a table with a bowl of soup, put together as one piece. The three choices
        // share everything but Bear himself, so that only what he does with the spoon tells them
        // apart. Place and size match the spot around it, as in OfKnife.
        static Node OfBear(float x, Node bear) => Framed(Page(Place.Kitchen, AsOne(bear, Box(0, -440, 1000, 300, 40, "#D9A06B", "#A8703F"), Pic("soup", 0, -230, 330))), x, 50, 440, 640);

        // A guest at a table with three things to choose from. The guest comes before the table,
        // which hides the lower part. The things are spread a little and enlarged to suit this
        // table: one made by Lies at (350, 45) lands at 350 * 1.04 - 50 = 314 and 45 * 1.2 - 20 =
        // 34. One of "things" must bear the name "answer" and have its "found" piece already,
        // because nothing is marked here.
        static QuestionPage Served(Place place, string line, string answer, string reply, Node guest, Color table, IReadOnlyList<Node> things, Node then) =>
            new QuestionPage(line, answer, View(place, Mood.Day, 1.25f,
            [
                guest, Table(340, -414, 1180, 290, table), .. things.Select(thing => thing.At(thing.Position.X * 1.04f - 50, thing.Position.Y * 1.2f - 20).Sized(1.08f)),
            ]).Bare(Furnishing.Table), reply).Then(then);
    }

    /// <summary>
    /// Each entry has a sentence with the right word in brackets, three wrong words separated by
    /// commas, the scene before the answer and the scene after it. The wrong words have the same
    /// form as the right one, such as "painted, washed, folded" beside "chopped", so that the
    /// meaning decides and not the ending. Some pieces hang together by their numbers: the pill "no
    /// nose" covers the snowman's nose only as long as the snowman stays at (-300, -20) with size
    /// 720, in both scenes.
    /// </summary>
    public Node V7() => new C10_L04_V7().OnPages(Place.Snow,
        ("The water is [boiling], so the snowman is melting.", "freezing, folding, raining",
            SentenceStages.AboveWords(new(Place.Snow, Mood.Snow), Pic("boiling-pot", -160, -110, 500), Friend("panda", 420, Pose.Point, 1.15f), Pic("⛄", -560, -90, 480)),
            SentenceStages.AboveWords(new(Place.Snow), Pic("boiling-pot", -160, -110, 500).Trembles(), Pill("puddle", -560, -320, 400, 110, "#9FD4F5"),
                Pill("scarf", -590, -310, 250, 44, "#4C8DEB"), Pic("🥕", -420, -300, 110), Pic(Dyed("🎩", "#4C8DEB"), -580, -220, 220),
                Friend("panda", 420, Pose.Head, 1.15f).Feels(Feeling.Surprised))),
        ("Somebody [chopped] the snowman's nose!", "painted, washed, folded",
            SentenceStages.AboveWords(new(Place.Garden, Mood.Snow), [Pic("⛄", -300, -20, 720), Pill("no nose", -264, 77, 130, 54, "#EFEDF4"), .. SideBySide(3, 240).Select(x => Pic(Slice, 330 + x, -280, 230))]),
            SentenceStages.AboveWords(new(Place.Garden, Mood.Snow), Pic("⛄", -300, -20, 720), Pill("no nose", -264, 77, 130, 54, "#EFEDF4"), Friend("rabbit", 400, Pose.Eat, 1.15f, holds: Slice).Feels(Feeling.Yummy))),
        ("Bear always reads the [recipe] twice.", "pot, dough, spoon",
            SentenceStages.AboveWords(new(Place.Forest, Mood.Evening | Mood.Snow), Friend("bear", -330, Pose.Read, 1.15f), Pic(Recipe, 380, 60, 560)),
            SentenceStages.AboveWords(new(Place.Forest, Mood.Night | Mood.Snow), Friend("bear", -100, Pose.Read, 1.15f).Feels(Feeling.Tired), Pic("💡", -100, 420, 150), Pic("⛄", 520, -60, 560), Pic("round glasses", 508, 92, 180))),
        ("This isn't a snowball. It's [dough]!", "soup, cabbage, salt",
            SentenceStages.AboveWords(new(Place.Playground, Mood.Snow), Friend("jun", -330, Pose.Hold, 1.2f, holds: Dough), Friend("fox", 400, Pose.Stand, 1.1f)),
            SentenceStages.AboveWords(new(Place.Playground, Mood.Snow), Friend("jun", -330, Pose.Laugh, 1.2f), Friend("fox", 400, Pose.Stand, 1.1f, wears: Dough).Feels(Feeling.Surprised))),
        ("Mouse always [folds] her dumplings with two tiny paws.", "chops, boils, drinks",
            SentenceStages.AboveWords(new(Place.Street, Mood.Evening | Mood.Snow), Friend("mouse", -60, Pose.Hold, 1.9f), Pic(Folding, -40, -70, 380)),
            SentenceStages.AboveWords(new(Place.Street, Mood.Evening | Mood.Snow), Friend("mouse", -330, Pose.Cheer, 1.7f), Pic("🥟", 360, -170, 470), Pic("⭐", 590, 90, 170).Comes(.3f))),
        ("It [tastes] like winter and soup.", "sounds, boils, folds",
            SentenceStages.AboveWords(new(Place.Farm, Mood.Night | Mood.Snow), Friend("fox", -330, Pose.Hold, 1.15f, holds: "soup").Feels(Feeling.Hungry), Pic("⛄", 430, -40, 640)),
            SentenceStages.AboveWords(new(Place.Farm, Mood.Night | Mood.Snow), Friend("fox", -330, Pose.Eat, 1.15f, holds: "🥄").Feels(Feeling.Yummy), Pic("⛄", 430, -40, 640), Pic("plain-bowl", 415, 240, 300).Turned(180).Comes(.3f))));

    // Seven steps to one very big dumpling.
    public Node V8()
    {
        // Made here and handed to AskOnPages, because this script needs the lamps besides the
        // pages. It looks for them in its first child and there for signs called "active" and
        // "grey"; the one called "grey" is the green tick. There must be as many lamps as steps,
        // seven.
        var part = new C10_L04_V8();
        // A lamp for each step: white before, yellow now, and green when it is done.
        var lamps = Group("lamps", 150, 478, 0, 0, SideBySide(7, 104).Select((x, i) => Pill("lamp", x, 0, 78, 78, "#FFFFFFB0",
            Named("grey", Pill("", 0, 0, 78, 78, "#57C568", Pic("✔️", 0, 0, 40))),
            Named("active", Pill("", 0, 0, 92, 92, Color.Yellow, Text($"{i + 1}", 50, 0, 0, 90, weight: 800))))));
        // Both signs start hidden, so that a lamp is plain white. This can't be left to the
        // script: TellQuestion touches only the lamps up to the present question. At question 0 it
        // sets the first lamp, and the other six would show tick and number at once.
        foreach (var sign in lamps.Children.SelectMany(l => l.Children)) sign.Hide();

        // The middle of Fox's workplace on the left of the worktop, where the things of a step
        // lie. The tools to choose from begin at x = 100, so what is placed around this value
        // should stay well below that.
        const float left = -450;
        // He stands on a stool behind the worktop.
        static Node Cook(Pose pose, Feeling feeling = Feeling.Friendly) => Near(Friend("fox", -620, pose, 1, Ground + 90, wears: "cooks-hat").Feels(feeling));

        // The steps in the order of cooking; step i lights lamp i. Each has its line, the answer,
        // the reply, what is said to a wrong choice, the picture before, the scene after, and
        // three tools, of which one is named like the answer. The tools appear in the order
        // written, so that order is also what moves the right one about: first, second, third, and
        // again from the first. In step two the shreds within 200 of the middle are left out,
        // which keeps Fox's face free.
        var quiz = AskOnPages(part, Place.Kitchen, "grandpa",
            Step("Step one: hands!", "wash", "Ten clean fingers.", "Not with those hands!", Near(Friend("fox", -620, Pose.Shrug, 1, Ground + 90)),
                View(Place.Bathroom, Mood.Day, 1.3f, Friend("fox", 100, Pose.Wash, 1.4f, -400), Pic("🫧", -560, 200, 300).Moves(-600, 330, .2f, 2), Pic("🫧", 520, 120, 300).Moves(560, 260, .3f, 2),
                    Friend("mouse", 620, Pose.Clap, 1.2f, -400)),
                ("wash", "washbasin"), ("boil", Hob), ("eat", "🍽️")),
            Step("Step two: the cabbage has to be small.", "chop", "It's raining cabbage!", "That doesn't make it small.", AsOne(Cook(Pose.Think), Pic("cabbage", left + 190, 10, 260)),
                AtTable(new(Place.Kitchen), 200, [Friend("fox", 0, Pose.Cheer, 1.35f, -440, wears: Chopped).Feels(Feeling.Laughs)],
                    [.. InRows(18, 6, 300, 230, 0, 130).Where(at => Math.Abs(at.X) > 200)
                        .Select((at, i) => Pic(Shred, at.X, at.Y + 300, 130).Turned(i * 50).Moves(at.X, at.Y, i % 3 * .1f, 1.2f)), Pic(Chopped, -540, -200, 420), Pic(Chopped, 560, -200, 420)]),
                ("mix", "🥣"), ("chop", "🔪"), ("wash", "washbasin")),
            Step("Step three: cabbage, egg and salt go round and round.", "mix", "Now they're friends.", "They aren't together yet.",
                AsOne(Cook(Pose.Cheer), Pic(Chopped, left, 20, 340), Pic("🥚", left - 250, -20, 170), Pic("🧂", left + 250, 0, 190)),
                AtTable(new(Place.Kitchen), 0, [Friend("fox", -520, Pose.Clap, 1.35f, -440)], AsOne(Pic("🥣", 0, 0, 560), Pic(Chopped, 0, 45, 360)).At(220, -90).Wobbles(6, .1f, .3f), Pic("❤️", 220, 390, 170).Comes(.5f)),
                ("eat", "🍽️"), ("boil", Hob), ("mix", "🥣")),
            Step("Step four: the dough is thick, but we want it thin.", "roll", "As thin as a leaf.", "It's still as thick as a book.", AsOne(Cook(Pose.Shrug), Pic(Dough, left + 40, 20, 330)),
                AtTable(new(Place.Kitchen), -200, [Works("fox", -260, Pin), Friend("mouse", 520, Pose.Hold, 1.7f, -300, Leaf)], Oval(-80, -285, 760, 40, "#FFF8E8", "#F3E2BE").Grows(1.8f, .2f, 1.2f)),
                ("roll", "roller"), ("chop", "🔪"), ("mix", "🥣")),
            Step("Step five: the cabbage goes in. Close the door!", "fold", "Wait! Fox is in there, too!", "The door is still open!",
                AsOne(Cook(Pose.Explain, Feeling.Happy), Oval(left, -76, 700, 84, "#FFF8E8", "#F3E2BE"), Pic(Chopped, left, 30, 340)),
                AtTable(new(Place.Kitchen), 100, [Friend("grandpa", -560, Pose.Head, 1.15f, -440).Feels(Feeling.Surprised), Friend("fox", 160, Pose.Stand, 1.5f, -410).Feels(Feeling.Surprised)],
                    Pic("🥟", 160, -50, 820).Floating().Wobbles(4, .5f)),
                ("mix", "🥣"), ("fold", Press), ("roll", "roller")),
            Step("Step six: Fox is out. The dumpling has a hot bath.", "boil", "It boils, and then it floats!", "The bath is still cold.",
                AsOne(Cook(Pose.Stand, Feeling.Shy), Pic("🥟", left + 215, 10, 300)),
                View(Place.Kitchen, Mood.Day, 1.5f, Friend("fox", -600, Pose.PointUp, 1.35f, -400), Pic("🥟", 200, 200, 520).Bobs(0, 60, .2f, .5f),
                    Pic("rubber-duck", 430, 260, 170).Bobs(0, 60, .4f, .5f), Pic("boiling-pot", 200, -90, 660)),
                ("wash", "washbasin"), ("eat", "🍽️"), ("boil", Hob)),
            Step("Step seven: now we eat!", "eat", "Finished? Then we begin again.", "No, no! Listen to your tummy.", AsOne(Cook(Pose.Beg, Feeling.Hungry), Pic("🥟", left + 180, 20, 340)),
                View(Place.LivingRoom, Mood.Evening, 1.3f, Friend("bear", -560, Pose.Eat, 1.3f, -400, "🥟").Feels(Feeling.Yummy),
                    Friend("fox", 30, Pose.Eat, 1.35f, -400, Sock).Round(.8f).Feels(Feeling.Yummy), Friend("pip", 580, Pose.Eat, 1.5f, -400, "🥟").Round(.5f)),
                ("eat", "🍽️"), ("keep", "scenery/fridge"), ("shop", "🧺")));
        // The lamps are its first child, and shine above the pages.
        foreach (var pages in quiz.Children) pages.Lowered = true;
        // Child 0 is where C10_L04_V8 looks for its lamps. They are added only after the loop
        // above, which lowers all children there are at that moment; added before it, the lamps
        // would be lowered together with the pages.
        quiz.Add(lamps, 0);
        return quiz;

        // Builds the page of one step. The tools get their places from their order, at 100, 395
        // and 690, and Closer then moves them to 48, 372.5 and 697; a fourth would lie far to the
        // right. The tool whose name equals "answer" gets the "found" piece, the others an empty
        // list, so a misspelt answer leaves a step without a right choice. "before" comes after
        // the worktop in the list, unlike in Cooks, and Fox is still cut at its edge because Near
        // gives him a mask.
        static QuestionPage Step(string line, string answer, string reply, string wrong, Node before, Node then, params IReadOnlyList<(string Name, Sprite Tool)> tools) =>
            new QuestionPage(line, answer, Kitchen(Closer(
            [
                Board("#8FB4DC"), before, .. tools.Select((tool, i) => Lies(tool.Name, tool.Tool, 100 + i * 295, tool.Name == answer ? [AsOne()] : [])),
            ])).Bare(Furnishing.Table), reply)
            { Wrong = wrong }.Then(then);
    }
}
