/*
 * Tells the week in London as pages: a question to open with, fifteen sentences, then eight
 * riddles and their replies. V4 writes it all as one call to AskedPages.Of and adds the replies to
 * the result with RightReplies. Map and Porter draw what is seen on more than one page. Names link
 * the lists: the answer to a riddle is the name of a sentence's entry, and the entries asked for
 * in this way are the ones with a second page.
 */
namespace Kestova.Camps;

// A week in London: whatever they took made trouble, or saved the day.
public sealed partial class C8_L09
{
    // One sees which way is up.
    static Node Map(float x, float y, float width) => Group("map", x, y, width, width * .7f,
        Flat("sheet", 0, 0, width, width * .7f, "#FFF3CF", 20), Flat("road", 0, -width * .2f, width * .9f, width * .06f, "#C9B58A", 8),
        Pic("🏠", -width * .24f, 0, width * .38f), Pic("🌳", width * .22f, 0, width * .38f));

    /// <summary>
    /// Whoever says "I" here is jun, so the pictures must follow the words: he sleeps in the
    /// passport photo and has no toothbrush, while mei is called by her name. Map's measures are
    /// fractions of its width, so one number sets its size: 760 on the street gives a sheet 532
    /// high and a road 684 long, and 400 at the farm gives a sheet 280 high. The first map turns to
    /// 180 on the page; the second lies turned from the start.
    /// </summary>
    public Node V4()
    {
        // Figure and cap are fixed here, so that the porter who beckons in the hall, at size 1.2,
        // and the one who bows beside door 909, at size 1, are clearly the same man.
        static Node Porter(float x, Pose pose, float size = 1.2f) => Friend("zarir", x, pose, size, wears: "peaked-cap");
        // An entry has a name, a sentence, a page and a second page. The last is null for seven
        // entries and set for the eight that riddles ask for. The name camera comes twice: the
        // first entry has the second page, the later one has null. Replies stand in the order of
        // the riddles: the third riddle is about the toothbrush, and so is the third reply, with
        // the clean finger. Whoever moves, adds or removes a riddle must do the same with its
        // reply, and take the answer from the entries' names.
        return AskedPages.Of(new C8_L09_V4(), Place.LivingRoom,
            ("We packed for a week. What did we take?", Page(Place.Bedroom, [.. Bags(300, 11), Friend("mei", -560, Pose.Cheer, 1.15f), Friend("jun", -130, Pose.Head, 1.15f).Feels(Feeling.Surprised)])),
            [
                ("suitcase", "We sat on the suitcase to close it.",
                    Page(Place.Bedroom, Box(0, -230, 900, 260, 50, "#4C8DF0", "#2C62BE"), Box(0, -200, 900, 26, 0, "#FFFFFF", "#DCE6F5"),
                        Friend("mei", -280, Pose.Sit, .9f, -270).Meant(), Friend("dad", 0, Pose.Sit, .9f, -270).Meant(), Friend("jun", 280, Pose.Sit, .9f, -270).Meant()),
                    null),
                ("map", "Dad read the map upside down.",
                    Page(Place.Street, Friend("dad", -460, Pose.Think, 1.1f), Map(280, 20, 760).Turns(180, .2f, .8f)),
                    Page(Place.Farm, Friend("🐄", -350, Pose.Laugh, 1.15f), Friend("🐑", 370, Pose.Laugh, 1.15f), Friend("dad", 0, Pose.Hold, 1.1f, -400).Feels(Feeling.Surprised), Map(0, -135, 400).Turned(180))),
                ("passport", "In my passport photo I'm asleep.",
                    Page(Place.Airport, Friend("jun", -560, Pose.Shrug, 1.15f), Flat("page", 230, 30, 900, 720, "#FFFDF5", 40), Pic(Doing("jun", Pose.Sleep), 230, 40, 760)),
                    Page(Place.Airport, Friend("👮🏻", -60, Pose.Hold, 1.1f), Flat("page", -60, -70, 330, 250, "#FFFDF5", 20), Pic(Doing("jun", Pose.Sleep), -60, -70, 250))),
                ("camera", "Mum took the camera.",
                    Page(Place.Park, Friend("mum", -430, Pose.TakeAPhoto, 1.1f).FacingRight(), Friend("mei", 200, Pose.Cheer, 1.1f), Friend("jun", 580, Pose.Laugh, 1.1f)),
                    Page(Place.Castle, Friend("mum", 330, Pose.TakeAPhoto, 1.1f), Pic("✨", 40, 230, 330).Comes(.1f), Friend("💂🏻", -430, Pose.Stand, 1))),
                ("umbrella", "It's London, so we took three umbrellas.",
                    Page(Place.Street, Mood.Rain, Friend("mum", -520, Pose.Shelter, 1), Friend("mei", 0, Pose.Shelter, 1.1f), Friend("jun", 500, Pose.Shelter, 1.1f)), null),
                ("ticket", "Mei slept with her ticket.",
                    Page(Place.Bedroom, Mood.Night, Friend("mei", -60, Pose.SleepInBed, 1.4f), Pic("🎫", -190, -90, 330).Turned(-12).Wobbles(6, .3f), Pic("💤", -430, 290, 230)), null),
                ("toothbrush", "We forgot one toothbrush. Poor me!",
                    Page(Place.Bathroom, Friend("mum", -540, Pose.BrushTeeth, 1), Friend("mei", 0, Pose.BrushTeeth, 1.15f), Friend("jun", 500, Pose.Shrug, 1.15f).Feels(Feeling.Sad)),
                    View(Place.Bathroom, Mood.Evening, 1.3f, 0, 60, Friend("mum", -400, Pose.BrushTeeth, 1, -380), Friend("mei", 400, Pose.BrushTeeth, 1.15f, -380), Friend("jun", 0, Pose.Mouth, 1.2f, -430).Feels(Feeling.Sad))),
                ("key", "The hotel gave us a key as big as a spoon.",
                    Hall(-430, Porter(-430, Pose.Beckon), Friend("jun", 170, Pose.Hold, 1.3f, holds: "🔑").Feels(Feeling.Surprised), Friend("mei", 620, Pose.Hold, 1.3f, holds: "🥄")),
                    Page(Place.Room, Mood.Evening, Box(270, -20, 440, 760, 20, "#FFE3A6", "#D9A850"), Box(270, -30, 380, 720, 12, "#B9713F", "#8E4E2A"), Flat("sign", 270, 210, 300, 140, "#FFD93C", 18).Says("909"),
                        Oval(150, -40, 70, 70, "#2B2350"), Friend("jun", -230, Pose.Carry, 1.35f, -400, "🔑").FacingRight().Feels(Feeling.Effort), Porter(740, Pose.Bow, 1)).Bare()),
                ("train", "We took the train at six.",
                    Page(Place.Station, Mood.Evening, Pic("🚆", 260, -20, 900).Wobbles(2, .2f, .1f), Friend("jun", -480, Pose.Run, 1.15f).FacingRight(), Box(-560, 480, 18, 140, 6, "#5B6E91"), Pic("clock 6:00", -560, 290, 300)), null),
                ("phone", "Grandma's voice was in Mei's phone.",
                    Page(Place.Park, Friend("mei", -400, Pose.Phone, 1.25f), Box(360, 0, 470, 800, 60, "#3B405C", "#24283E"), Box(360, 10, 410, 680, 30, "#FFE9C2"), Friend("grandma", 360, Pose.Wave, .95f, -280).Floating().Meant()), null),
                ("souvenir", "Mei wanted a souvenir for Grandma.",
                    Page(Place.Market, [Friend("mei", -580, Pose.Think, 1.2f), .. SideBySide(3, 400).Select((x, i) => Pic(Souvenir, 330 + x, -170, 370).Hops(i * .4f))]),
                    Page(Place.LivingRoom, Friend("grandma", 0, Pose.Hold, 1.25f, holds: Souvenir).Feels(Feeling.Happy), Pic("💛", 400, 260, 230).Comes(.3f))),
                ("sandwiches", "The sandwiches were gone in five minutes.",
                    Page(Place.Park, Friend("dad", -520, Pose.Shrug, 1.05f), Pic("🍽️", 0, -200, 520), Pic("crumbs", 0, -170, 260), Friend("🐕", 520, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Yummy)), null),
                ("bear", "Teddy had his own seat.",
                    Page(Place.Station, Wagon(0, -30, 1650, AtWindow("mei"), Pic("🧸", 0, -20, 260), AtWindow("dad", Pose.Stand, .66f).Feels(Feeling.Tired))),
                    Page(Place.Hills, Wagon(0, -30, 1650, AtWindow("mei", Pose.Stand).Feels(Feeling.Asleep), Pic("🧸", 0, -20, 290), AtWindow("dad", Pose.Stand, .66f).Feels(Feeling.Asleep)).Moves(-80, -30, 0, 3))),
                // They had two of them.
                ("camera", "\"Who has the camera?\" We took two!",
                    Page(Place.Hills, Friend("mum", -400, Pose.TakeAPhoto, 1.15f).FacingRight(), Friend("dad", 400, Pose.TakeAPhoto, 1.15f)), null),
                ("postcard", "The envelope was too small, so Mei wrote a card.",
                    Page(Place.Bedroom, Friend("mei", -560, Pose.Write, 1.1f), Pic(Card, 200, -110, 760), Pic("✉️", 700, -260, 230)),
                    Page(Place.Street, Friend("mei", -400, Pose.Wave, 1.2f).FacingRight(), Pic("📮", 240, -60, 640), Pic(Card, -60, 250, 400).Moves(240, 190, .1f, .8f))),
            ],
            ("\"Turn left!\" he said, and then we were lost. / What did Dad have in his hands?", "map", "There are streets on it."),
            ("He didn't need a ticket, and he looked out of the window all day.", "bear", "He's soft."),
            ("Mum had one, Mei had one, and I had a finger.", "toothbrush", "You need it in the evening."),
            ("Don't move! / Click, click!", "camera", "It makes pictures."),
            ("It opened room 909.", "key", "It's for a door."),
            ("It's for Grandma. It's red, and it has tiny wheels.", "souvenir", "It's a present."),
            ("\"Is that really you?\" asked the policeman.", "passport", "It's a small book."),
            ("It has a picture and a stamp. Mei sent it to Grandma!", "postcard", "It has no envelope."))
            .RightReplies("The map was upside down, and this wasn't London.", "We all slept, but Teddy didn't.", "I had no toothbrush, but my finger is very clean.", "Mum had the camera, and he didn't move.",
                "The key was too big for my pocket.", "It's a souvenir from London. Next stop: the sofa!", "I closed my eyes, and he said: \"Yes, it's you!\"", "Bye-bye, postcard! See you at home.");
    }
}
