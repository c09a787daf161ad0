/*
 * Builds five scenes in which a child brings things to whoever lacks them, after three opening
 * pages about porridge. Each scene is a Lacking made by its own local function: the picture at
 * first, a request, two answers in a fixed order and two wrong things. The words spoken after the
 * first answer ask for the second, so the order of Answers carries the story. An answer draws its
 * figures anew and takes the old nodes away, through LookFirst.PlaceFor or, at breakfast, through
 * Wanted. InBed and BehindTheTable place figures where something must cover part of them.
 */
namespace Kestova.Camps;

// Everywhere something is wrong for Mummy and Baby, and the child brings what makes it just right.
public sealed partial class C8_L17
{
    public Node V5()
    {
        // Being a const, it can be read by the static local functions, which could not capture a
        // variable. In AtBreakfast the parameter of the same name hides it and means the bowl's
        // size.
        const float size = 1.3f;
        // The list after the opening pages gives each thing its picture. The scenes refer to
        // things by these names only, so every name in Answers and Others has to be in it; "teddy"
        // and "chair" are wrong at breakfast and right in a later scene.
        return LookFirst.ThenBring(new Collider_Drag3(), Place.Kitchen,
            [
                ("dad", "Mine is too hot!", AtBreakfast(Place.Kitchen, Daddy(-330, Pose.Mouth, 1.7f, -600).Feels(Feeling.Spicy), Hot, 640)),
                ("mum", "Mine is too cold!", AtBreakfast(Place.Snow, Mummy(-330, Pose.Shoulders, 1.7f, -500).Feels(Feeling.Worried).Trembles(.3f), Cold, 540)),
                ("jun", "And mine is just right!", AtBreakfast(Place.Garden, Baby(-330, Pose.Hold, 1.9f, -400, "🥄").Feels(Feeling.Yummy), Right, 440)),
            ],
            [("ice", "🧊"), ("fire", "🔥"), ("armchair", Chair), ("chair", SmallChair), ("honey", "🍯"), ("cake", "🍰"), ("headphones", "🎧"), ("teddy", "🧸"), ("torch", "🔦"), ("scarf", "🧣"),
                ("bed", "🛏️"), ("table", "table"), ("apple", "🍎"), ("sandwich", "🥪"), ("sunglasses", "🕶️"), ("boots", "👢"), ("umbrella", "☂️"), ("map", "🗺️")],
            Breakfast(), Chairs(), Picnic(), Night(), Camp()).Aside();

        // Drawn from back to front: the bear, the table's edge over it, and the bowl on top.
        static Node AtBreakfast(Place place, Node bear, string bowl, float size) => View(place, 1.4f, 0, 60, bear, TableEdge(Edge, "#FFC58A"), OnTheTable(bowl, 400, size));

        // Bears and bowls are kept in variables because each answer removes a pair of them, the
        // bear and its bowl. Baby and the empty bowl stay as they are.
        static Lacking Breakfast()
        {
            // Both bowls look the same: one has to hear what is wrong.
            Node dad = Daddy(-690, Pose.Shoulders, size, -460).Feels(Feeling.Surprised), mum = Mummy(-50, Pose.Shoulders, size, -350).Feels(Feeling.Surprised),
                hot = OnTheTable(Porridge, -690, 380), cold = OnTheTable(Porridge, -50, 320);
            // Bears come before the table's edge and bowls after it. The new bears arrive later
            // than the edge, so BehindTheTable masks them: its group is 814 high around y 140 and
            // ends at 140 - 407 = -267. For Mummy the stove's plate reaches up to -330 + 74 + 13 =
            // -243, her bowl is centred 100 above that, and she herself moves up by 100, from -350
            // to -250.
            return new(Landscape(Place.Kitchen, 1.4f, 0, 60), dad, mum, Baby(460, Pose.Hold, size, -290, "🥄").Feels(Feeling.Yummy), TableEdge(Edge, "#FFC58A"), hot, cold, OnTheTable("plain-bowl", 460, 250))
            {
                Asks = ("dad", "Ouch! My porridge is too hot!"),
                Answers =
                [
                    new("ice", Wanted("ice for Daddy", -690, -235, 370, [dad, hot], BehindTheTable(Daddy(-690, Pose.Hold, size, -460, "🥄").Feels(Feeling.Yummy)), OnTheTable(Porridge, -690, 380), Pic("🧊", -630, -175, 120)),
                        ("dad", "Ahh! Now it's just right."), ("mum", "Brrr! And mine is too cold!")),
                    new("fire", Wanted("fire for Mummy", -50, -255, 330, [mum, cold], BehindTheTable(Mummy(-50, Pose.Hold, size, -250, "🥄").Feels(Feeling.Yummy)), LittleStove(-50, -330), Pic(Porridge, -50, -143, 320)),
                        ("mum", "Mmm! Just right."), ("jun", "Is there any more?")),
                ],
                Others = ["teddy", "chair"],
            };
        }

        // It carries a bowl, and its fire is behind a little door.
        static Node LittleStove(float x, float y) => AsOne(Box(x, y, 210, 140, 22, "#6B7694", "#434C68"), Box(x, y + 74, 260, 26, 10, "#8A95B3", "#5A6480"), Box(x, y - 8, 110, 90, 16, "#2B2F45"), Pic("🔥", x, y - 2, 84));

        static Lacking Chairs()
        {
            // Each is handed to PlaceFor as the node its new picture replaces. Daddy is not here
            // yet; he first comes with the armchair, so nothing has to go for him.
            Node mum = Mummy(200, Pose.Shrug, size, Feet).Feels(Feeling.Tired), child = Baby(-480, Pose.Cry, size, Feet);
            return new(Landscape(Place.LivingRoom, 1.3f, 0, 60), Broken(-760, -270, 330), child, mum)
            {
                Asks = ("jun", "Somebody sat on my little chair! I need a new one."),
                Answers =
                [
                    new("chair", LookFirst.PlaceFor("chair for Baby", -220, -290, 230, child, AsOne(Pic(SmallChair, -330, -270, 310), Baby(-330, Pose.Sit, size, Feet + 30).Feels(Feeling.Happy))),
                        ("jun", "I sat down first!"), ("mum", "My legs are tired, too. I want a big, soft chair.")),
                    new("armchair", LookFirst.PlaceFor("armchair for Mummy", 510, -270, 270, mum, AsOne(
                            Pic(Chair, 480, -190, 500), Mummy(480, Pose.Sit, size, Feet + 20).Feels(Feeling.Happy), Daddy(50, Pose.SitOnTheGround, size, Feet).Feels(Feeling.Sad).Comes(.6f))),
                        ("mum", "Ahh! My feet are so happy."), ("dad", "And where do I sit?")),
                ],
                Others = ["bed", "table"],
            };
        }

        static Lacking Picnic()
        {
            // PlaceFor takes one node to replace, here mum for the cake. Daddy changes in that
            // answer as well, so he needs an Instead of his own, and his new figure repeats place,
            // pose and Round so that only his face differs.
            Node dad = Daddy(-600, Pose.SitOnTheGround, size, Feet).Round(.3f).Feels(Feeling.Asleep), mum = Mummy(330, Pose.SitOnTheGround, size, Feet).Feels(Feeling.Surprised), child = Baby(-90, Pose.SitOnTheGround, size, Feet).Feels(Feeling.Sad);
            return new(Landscape(Place.Garden, 1.3f, 0, 60), Oval(120, Feet + 10, 1250, 150, "#FF9F9F", "#E5705A"), dad, Pic("crumbs", -320, -370, 170), child, mum)
            {
                Asks = ("jun", "Somebody ate up my honey!"),
                Answers =
                [
                    new("honey", LookFirst.PlaceFor("honey for Baby", 120, -320, 190, child, AsOne(Baby(-90, Pose.SitOnTheGround, size, Feet).Feels(Feeling.Yummy), Pic("🍯", 110, -320, 210))),
                        ("jun", "Mmm! Thank you."), ("mum", "And somebody ate up my cake!")),
                    new("cake", LookFirst.PlaceFor("cake for Mummy", 580, -310, 210, mum, AsOne(
                            new Instead { of = dad }, Mummy(330, Pose.SitOnTheGround, size, Feet).Feels(Feeling.Yummy), Pic("🍰", 570, -310, 230),
                            Daddy(-600, Pose.SitOnTheGround, size, Feet).Round(.3f).Feels(Feeling.Shy), Pic("🐝", 100, 330, 150).Moves(-330, 190, .2f, 1.4f), Pic("🐝", -900, 400, 130).Moves(-850, 120, .4f, 1.4f))),
                        ("mum", "Daddy, was that you?"), ("dad", "No! It was the bees.")),
                ],
                Others = ["apple", "sandwich"],
            };
        }

        static Lacking Night()
        {
            // The bears are made at x 0 because InBed sets their position itself; the first number
            // says where the bed stands.
            Node mum = InBed(-170, Mummy(0, Pose.Stand, size).Feels(Feeling.Tired)), child = InBed(370, Baby(0, Pose.Stand, size).Feels(Feeling.Sad));
            return new(Landscape(new(Place.Bedroom, Mood.Night), 1.3f, 0, 60), InBed(-670, Daddy(0, Pose.Stand, size).Feels(Feeling.Asleep)), Pic("💤", -430, 310, 330).Wobbles(8, .3f), mum, child, Pic("chest-of-drawers", 110, -310, 210))
            {
                // The first word names the speaker: "jun" speaks for Baby Bear in these scenes,
                // and "mei" for Goldilocks at the camp.
                Asks = ("mum", "I woke up! Daddy's snoring. I need something for my ears."),
                Answers =
                [
                    new("headphones", LookFirst.PlaceFor("headphones for Mummy", 110, -120, 190, mum, AsOne(InBed(-170, Mummy(0, Pose.Stand, size).Feels(Feeling.Asleep)), Headphones(-170, -12, 135))),
                        ("mum", "Good night! I can't hear him."), ("jun", "I woke up, too. I want something soft.")),
                    new("teddy", LookFirst.PlaceFor("teddy for Baby", 600, -300, 200, child, AsOne(
                            // The whole forest hears them.
                            OpenWindow(370, 290, 420, 260, new(Place.Forest, Mood.Night), Friend("owl", 0, Pose.Ears, .42f, -125).Feels(Feeling.Tired).Meant()),
                            InBed(370, Baby(0, Pose.Stand, size).Feels(Feeling.Asleep)), Pic("🧸", 450, -190, 150))),
                        ("jun", "Teddy's snoring, too."), ("owl", "And now I'm awake, too!")),
                ],
                Others = ["sunglasses", "boots"],
            };
        }

        // The band is half a circle: its ends are twice far apart and its radius is far, as in "M
        // -135 0 A 135 135 0 0 1 135 0". Invariant keeps the decimal point in every culture; a
        // decimal comma would split one number of the path into two.
        static Node Headphones(float x, float y, float far) => AsOne(
            Stroke(FormattableString.Invariant($"M {-far} 0 A {far} {far} 0 0 1 {far} 0"), 26, "#E4E2EA", "#B9B5C4"),
            Box(-far, -20, 56, 120, 28, "#D3D0DC", "#9E99AC"), Box(far, -20, 56, 120, 28, "#D3D0DC", "#9E99AC")).At(x, y);

        static Lacking Camp()
        {
            // The three bears form one node, so a single Instead removes them all. girl is not in
            // the first picture: she comes with the torch, at the same x as the eyes she replaces.
            // The scarf's place then replaces her, so it can only follow the torch.
            Node scared = AsOne(Daddy(-720, Pose.Head, size, Feet).Feels(Feeling.Scared), Mummy(-410, Pose.Mouth, size, Feet).Feels(Feeling.Scared), Baby(-170, Pose.Point, size, Feet).FacingRight()),
                eyes = Pic("👀", 400, -60, 170).Shining(), girl = Goldilocks(400, Pose.Shoulders, 1.1f, Feet).Feels(Feeling.Scared).Trembles(.3f);
            // The camp fire is left out, as the scene is about somebody unseen in the dark.
            return new(Landscape(new(Place.CampSite, Mood.Night) { Without = Furnishing.Fire }, 1.3f, 0, 60), scared, eyes)
            {
                Asks = ("jun", "There's somebody there in the dark! I need a light."),
                Answers =
                [
                    new("torch", LookFirst.PlaceFor("torch for Baby", 20, -210, 170, eyes, AsOne(Torchlight(-30, -170, 560), Pic("🔦", -30, -175, 150).Turned(-135), girl)),
                        ("mei", "It's only me. Brrr! I'm too cold.")),
                    // It's long enough for all of them.
                    new("scarf", LookFirst.PlaceFor("scarf for Goldilocks", 630, -230, 180, girl, AsOne(
                            new Instead { of = scared }, Daddy(-720, Pose.Shrug, size, Feet).Feels(Feeling.Shy).PutsOn("🧣"), Mummy(-410, Pose.Clap, size, Feet).PutsOn("🧣"), Baby(-160, Pose.Point, size, Feet).FacingRight().PutsOn("🧣"), Goldilocks(400, Pose.Cheer, 1.1f, Feet).Feels(Feeling.Happy).PutsOn("🧣"))),
                        ("mei", "Now it's just right."), ("dad", "I wasn't scared!")),
                ],
                Others = ["umbrella", "map"],
            };
        }
    }

    // Whoever comes after the table was laid is seen above its edge only.
    static Node BehindTheTable(Node who) => Group("behind", 0, 140, World.Width, 814, new Mask(), who.At(who.Position.X, who.Position.Y - 140));

    // What is wrong there stays in sight, with a ring around it.
    static Node Wanted(string name, float x, float y, float size, Node[] before, params IEnumerable<IPiece?> after)
    {
        // The sparkle sits on the upper right of the rim: for a size of 370 it is about 141 across
        // and 133 up, 194 from the centre, where the radius is 185.
        var ring = AsOne(Oval(0, 0, size, size, Color.White.Fade(.12f)).Edged(8, Color.White), Pic("✨", size * .38f, size * .36f, size * .36f));
        // The offset (-x, -y) cancels the goal's own position, so callers write the new pieces in
        // scene coordinates: ice at (-630, -175) in a goal at (-690, -235) lies 60 right of its
        // centre and 60 above. The ring is removed together with the nodes in before, or it would
        // stay around a wish already granted.
        return LookFirst.Goal(name, x, y, size, size, ring, Group("", -x, -y, 0, 0, [.. before.Append(ring).Select(gone => AsOne(new Instead { of = gone })), .. after]));
    }

    // Seen from the end of the bed, which is as large as its bear, if nobody else lies in it.
    static Node InBed(float x, Node who, float? size = null)
    {
        // A bear 600 high gives 1, and all measures of the bed grow or shrink with it. A size that
        // is passed in wins over the height.
        var tall = size ?? who.Height / 600;
        // The order makes the bed: headboard, pillow, bear, then the duvet over the bear.
        // Headboard and duvet are centred at half their own height, 250 of 500 and 130 of 260, so
        // at every size the bed's lower edge stays at -410.
        return Group("bed", x, -410, 0, 0,
            Box(0, 250 * tall, 420 * tall, 500 * tall, 50, "#C98E5C", "#A9704A"),
            Box(0, 350 * tall, 370 * tall, 190 * tall, 70, Color.White, "#E3EAF7"),
            who.At(0, 30 * tall).Sized(.85f),
            Duvet(0, 130 * tall, 430 * tall, 260 * tall, "#7FB8FF"));
    }
}
