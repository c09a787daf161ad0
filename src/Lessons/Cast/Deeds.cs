using static Kestova.Lessons.Feeling;
using static Kestova.Lessons.Furniture;
using static Kestova.Lessons.Layer;
using static Kestova.Lessons.Prop;
using static Kestova.Lessons.Way;

namespace Kestova.Lessons;

/// <summary>
/// What each pose looks like, in the measures of <see cref="Bones"/>: (elbow, hand) of the near arm and of the far one, (knee, foot) of both legs.
/// What isn't named is as in standing. A deed's moments follow each other, and each names only what changes.
/// </summary>
static class Deeds
{
    // Whoever does one of these goes on with it, and only the face answers.
    static readonly Dictionary<Pose, Moment> deeds = new()
    {
        [Pose.Sit] = new((-150, 210, -76, 132), (150, 210, 76, 132), (-62, 92, -54, 23), (62, 92, 54, 23)) { Lift = 34, Way = Stays, Legs = Front },
        [Pose.Sleep] = new((-150, 230, -104, 290), (150, 210, 34, 186), (-100, 100, -76, 36), (24, 70, -4, 36))
        {
            Turn = 90, Nod = -34, At = new(40, -90), Face = Asleep, Way = Stays, Far = Front, HasTail = false, HasShadow = false, IsShort = true,
        },

        // With the whole body.
        [Pose.Run] = new Moment((-160, 180, -150, 262), (150, 160, 184, 196), (-96, 112, -128, 48), (66, 92, 130, 76))
        {
            Lift = 12, Lean = 12, Face = Happy, Seconds = .17f, Way = Goes,
        }.Then(m => m with
        {
            NearArm = (-150, 160, -170, 170), FarArm = (176, 190, 160, 266), NearLeg = (0, 84, 84, 70), FarLeg = (-40, 120, -70, 34), Lift = 4,
        }),
        [Pose.Jump] = new Moment((-160, 180, -150, 120), (160, 180, 150, 120), (-100, 70, -56, 23), (100, 70, 56, 23))
        {
            Lift = -38, Seconds = .35f, Way = Goes,
        }.Then(m => m with
        {
            NearArm = (-170, 240, -150, 360), FarArm = (170, 240, 150, 360), NearLeg = (-96, 100, -84, 34), FarLeg = (96, 100, 84, 34),
            Lift = 0, At = new(0, 96), Face = Happy, Tells = true,
        }),
        [Pose.Kick] = new Moment((-150, 240, -176, 230), (150, 230, 180, 250), (0, 90, 56, 74), (46, 80, 30, 23))
        {
            Lean = 6, Seconds = .3f, Way = Stays,
            InFront = [Own("⚽", -150, 44, 88)],
        }.Then(m => m with
        {
            NearArm = (-150, 230, -176, 280), FarArm = (150, 230, 184, 210), NearLeg = (-90, 130, -150, 96), FarLeg = (40, 80, 36, 23),
            Lean = -12, Face = Happy, Seconds = .5f, Tells = true,
            InFront = [Own("⚽", -262, 150, 88), Line(-214, 132, -186, 122, 6, wind), Line(-212, 160, -178, 160, 6, wind)],
        }).Then(m => m with
        {
            NearLeg = (-46, 80, -46, 23), FarLeg = (46, 80, 46, 23), Lean = 0, Looks = new(-7, -3), Seconds = .6f, InFront = [],
        }),
        [Pose.Throw] = new Moment((-176, 250, -140, 372), (150, 220, 176, 240), (-60, 84, -70, 36))
        {
            Lean = -12, Looks = new(-5, -2), Seconds = .35f, Way = Stays,
            InNearHand = [Own("🥎", -6, 34, 72)],
        }.Then(m => m with
        {
            NearArm = (-130, 250, -200, 300), FarArm = (150, 200, 150, 150), NearLeg = (-70, 84, -84, 23), FarLeg = (46, 80, 66, 23),
            Lean = 14, Face = Happy, Seconds = .5f, Tells = true,
            InNearHand = [],
            InFront = [Own("🥎", -310, 400, 72), Line(-264, 376, -230, 356, 6, wind), Line(-276, 366, -242, 342, 6, wind)],
        }),
        [Pose.Catch] = new Moment((-190, 330, -74, 500), (190, 330, 74, 500), (-66, 80, -66, 23), (66, 80, 66, 23))
        {
            Looks = new(0, -6), Face = Surprised, Seconds = .6f, Way = Stays, Far = Front,
            InFront = [Own("🏀", 0, 610, 110), Line(-20, 690, -20, 720, 6, wind), Line(20, 690, 20, 720, 6, wind)],
        }.Then(m => m with
        {
            NearArm = (-165, 170, -62, 196), FarArm = (165, 170, 62, 196), Looks = default, Face = Happy,
            InFront = [],
            Chest = [Own("🏀", 0, 196, 120)],
        }),
        [Pose.Push] = new Moment((-110, 210, -150, 273), (10, 160, -171, 206), (-20, 90, 10, 23), (90, 90, 140, 26))
        {
            Lean = 24, Face = Effort, Seconds = .5f, Far = Mid,
            Behind = [Own("📦", -318, 112, 250)],
        }.Then(m => m with { At = new(-22, 0), Behind = [Own("📦", -340, 112, 250)] }),
        [Pose.Pull] = new Moment((-99, 130, -148, 126), (0, 150, -90, 149), (-80, 90, -104, 23), (20, 90, -10, 23))
        {
            Lean = -24, Face = Effort, Seconds = .5f, Way = Backs, Far = Mid,
            Behind = [Own("🪨", -370, 90, 190)],
            OverBody = [Line(-350, 150, -60, 186, 10, oak)],
        }.Then(m => m with { At = new(18, 0), Lean = -28, Behind = [Own("🪨", -352, 90, 190)], OverBody = [Line(-332, 150, -34, 178, 10, oak)] }),
        [Pose.Carry] = new Moment((-176, 170, -88, 128), (176, 170, 88, 128), (-66, 90, -76, 44), (50, 84, 60, 23))
        {
            Looks = new(-5, 0), Seconds = .3f, Far = Front,
            Chest = [Own("📦", 0, 206, 210)],
        }.Then(m => m with { NearLeg = (-50, 84, -60, 23), FarLeg = (66, 90, 76, 44) }),
        [Pose.Climb] = new Moment((-190, 290, -128, 420), (180, 230, 128, 330), (-110, 110, -80, 62), (56, 70, 62, -28))
        {
            At = new(0, 90), Looks = new(0, -6), Seconds = .4f, Way = Stays, Far = Front, HasShadow = false,
            Behind = ladder,
        }.Then(m => m with
        {
            NearArm = (-180, 230, -128, 300), FarArm = (190, 290, 128, 390), NearLeg = (-56, 70, -62, -58), FarLeg = (110, 110, 80, 32), At = new(0, 120),
        }),
        [Pose.Crawl] = new Moment((-120, 230, -177, 249), (0, 300, -197, 326), (0, -40, 110, -17), (60, -40, 150, -17))
        {
            Lean = 76, Nod = -70, At = new(90, 40), Head = new(20, 0), Face = Happy, Seconds = .35f, Way = Goes, IsShort = true,
        }.Then(m => m with
        {
            NearArm = (-120, 250, -187, 299), FarArm = (0, 280, -187, 276), NearLeg = (40, -40, 150, -17), FarLeg = (20, -40, 110, -17), Nod = -66,
        }),
        [Pose.Swim] = new Moment((-120, 330, -100, 450), (150, 220, 150, 130), (-40, 70, -60, 10), (40, 70, 30, 10))
        {
            Turn = 76, Nod = -70, At = new(40, -40), Face = Happy, Seconds = .5f, Way = Goes, HasTail = false, HasShadow = false, IsShort = true,
            InFront = [Sea(-288, 8, 60, -14)],
        }.Then(m => m with
        {
            NearArm = (-150, 220, -140, 130), FarArm = (170, 330, 120, 450), NearLeg = (-40, 70, -30, 10), FarLeg = (40, 70, 60, 10), Nod = -74,
            At = new(40, -34),
        }),
        [Pose.Dive] = new Moment((-140, 370, -50, 520), (140, 370, 40, 520), (-36, 70, -26, 0), (36, 70, 26, 0))
        {
            Turn = 138, Nod = -120, At = new(40, 150), Face = Happy, Seconds = .5f, Way = Goes, Far = Front, HasShadow = false, IsShort = true,
            InFront = [Sea(-288, 8, 46, -20)],
        }.Then(m => m with { Turn = 146, At = new(36, 128) }),
        [Pose.Dance] = new Moment((-176, 250, -150, 370), (160, 190, 190, 230), (-70, 90, -60, 23), (90, 110, 120, 70))
        {
            Lean = 8, Nod = -8, Face = Happy, Seconds = .4f, Way = Goes,
        }.Then(m => m with
        {
            NearArm = (-160, 190, -190, 230), FarArm = (176, 250, 150, 370), NearLeg = (-90, 110, -120, 70), FarLeg = (70, 90, 60, 23), Lean = -8, Nod = 8,
        }),
        [Pose.Clap] = new Moment((-170, 190, -20, 226), (170, 190, 20, 226))
        {
            Face = Happy, Seconds = .18f, Far = Front,
            InFront =
            [
                Line(-56, 262, -80, 286, 6, "#FFB02E"), Line(56, 262, 80, 286, 6, "#FFB02E"), Line(-66, 230, -98, 232, 6, "#FFB02E"),
                Line(66, 230, 98, 232, 6, "#FFB02E"),
            ],
        }.Then(m => m with { NearArm = (-180, 200, -100, 236), FarArm = (180, 200, 100, 236), InFront = [] }),
        [Pose.Bow] = new Moment((-130, 190, -34, 196), (140, 200, 70, 190), (-36, 80, -30, 23), (46, 80, 36, 23))
        {
            Lean = 50, Nod = -22, Face = Content, Seconds = .9f, Way = Stays,
        }.Then(m => m with { Lean = 8, Nod = 0, Seconds = .5f }),
        [Pose.Kneel] = new((-170, 210, -110, 196), (150, 190, 100, 160), (-150, 154, -112, 23), (20, -22, 128, 24)) { Lift = -66, Way = Stays },
        [Pose.Fall] = new Moment((-170, 260, -190, 350), (170, 260, 180, 340), (-90, 110, -110, 50), (30, 60, 70, 14))
        {
            Turn = -58, Nod = 30, At = new(0, 50), Shadow = 60, Face = Scared, Seconds = .2f, Way = Stays, IsShort = true,
            Behind = [Own("🍌", -130, 20, 80)],
            InFront = [Line(-200, 200, -230, 170, 7, wind), Line(-190, 240, -226, 226, 7, wind)],
        }.Then(m => m with { NearArm = (-180, 250, -206, 290), FarArm = (190, 280, 150, 390), NearLeg = (-80, 90, -120, 30), FarLeg = (20, 80, 60, 40) }),
        [Pose.SitOnTheGround] = new((-150, 210, -140, 130), (150, 210, 140, 130), (-112, 62, -128, 26), (112, 62, 128, 26))
        {
            Lift = -84, Lean = -4, Face = Surprised, Way = Stays, Legs = Front, IsShort = true,
        },
        [Pose.Lie] = new Moment((-150, 330, -70, 400), (130, 320, 60, 400), (-110, 80, -50, 20), (40, 70, 40, 0))
        {
            Turn = 84, Nod = -30, At = new(60, -96), Face = Content, Seconds = .7f, Way = Stays,
            Near = Back, HasTail = false, HasShadow = false, IsShort = true,
            Behind = [Oval(20, 2, 300, 24, "#8FDD78")],
        }.Then(m => m with { NearLeg = (-110, 80, -70, 40), Nod = -26 }),

        // At home and at school.
        [Pose.Read] = new Moment((-160, 170, -74, 152), (160, 170, 74, 152), (-66, 92, -56, 23), (66, 92, 56, 23))
        {
            Lift = 34, Head = new(0, -8), Looks = new(-4, 8), Seconds = .9f, Way = Stays, Far = Front, Legs = Front,
            Behind = [Box(-110, 132, 220, 132, 18, oak)],
            Chest = [Own("📖", 0, 158, 170)],
        }.Then(m => m with { Looks = new(4, 8) }),
        [Pose.Write] = new Moment((-160, 170, -34, 196), (160, 180, 72, 184))
        {
            Head = new(0, -8), Looks = new(-3, 7), Seconds = .3f, Way = Stays, Far = Front, IsShort = true,
            Behind = tableLegs,
            Chest = [Box(-190, 168, 380, 30, 12, pine), Form(Color.White, "M -86 -184 L 70 -184 L 84 -164 L -100 -164 Z")],
            InNearHand = [Own("✏️", 22, 30, 92)],
        }.Then(m => m with { NearArm = (-150, 170, -6, 190), Looks = new(1, 7) }),
        [Pose.Draw] = new Moment((-130, 240, -196, 290))
        {
            Looks = new(-6, 0), Face = Happy, Seconds = .35f, Way = Stays,
            Behind =
            [
                .. easel, Form("#F2647A", "M -330 -300 L -290 -345 L -250 -300", 8), Form("#3D9BFF", "M -322 -300 V -240 H -258 V -300 Z", 8),
                Form("#57C568", "M -348 -226 H -200", 8), Form(sun, "M -232 -340 A 16 16 0 1 1 -231 -340", 8),
            ],
            InNearHand = [Pic("🖍️", -24, -22, 90, turn: 90)],
        }.Then(m => m with { NearArm = (-130, 220, -214, 262) }),
        [Pose.Paint] = new Moment((-130, 240, -196, 290), (150, 180, 96, 190))
        {
            Looks = new(-6, 0), Face = Happy, Seconds = .4f, Way = Stays, Far = Front,
            Behind =
            [
                .. easel, Oval(-300, 340, 30, 24, sun), Oval(-250, 300, 36, 26, "#F2647A"), Oval(-310, 270, 34, 24, "#3D9BFF"),
                Oval(-240, 246, 30, 18, "#57C568"),
            ],
            InNearHand = [Pic("🖌️", -26, -4, 100, mirrored: true)],
            InFarHand = [Pic("🎨", 24, 6, 130)],
        }.Then(m => m with { NearArm = (-130, 250, -206, 330) }),
        [Pose.Type] = new Moment((-160, 180, -46, 216), (160, 180, 52, 204))
        {
            Looks = new(-6, 2), Seconds = .15f, Way = Stays, Far = Front, HasTail = false, IsShort = true,
            Behind = tableLegs,
            Chest =
            [
                Pic("🖥️", -150, 250, 170), Box(-190, 168, 380, 30, 12, pine), Box(-96, 186, 192, 20, 8, "#E8EEF7"),
                Form(steel, "M -80 -180 H 80 M -80 -172 H 80", 5),
            ],
        }.Then(m => m with { NearArm = (-160, 180, -36, 202), FarArm = (160, 180, 62, 216) }),
        [Pose.Cook] = new Moment((-150, 190, -171, 319), (150, 180, 112, 160))
        {
            Lean = 6, Looks = new(-5, 4), Face = Happy, Seconds = .4f, Way = Stays,
            OverBody = [Oval(-225, 224, 91, 16, "#B93E55"), Oval(-225, 222, 78, 11, "#FFB84A")],
            InFront = [.. stove, Form("#B9C9DD", "M -290 -262 q -14 -18 0 -34 t 0 -34", 8)],
            InNearHand = [Line(0, 0, 8, -84, 12, oak)],
        }.Then(m => m with
        {
            NearArm = (-160, 190, -225, 325),
            InFront = [.. stove, Form("#B9C9DD", "M -290 -268 q 14 -18 0 -34 t 0 -34", 8)],
            InNearHand = [Line(0, 0, -10, -84, 12, oak)],
        }),
        [Pose.Eat] = new Moment((-176, 190, -96, 250), (150, 180, 100, 150))
        {
            Looks = new(-5, 5), Face = Hungry, Seconds = .5f, IsAtMouth = true,
            InNearHand = [Own("🥪", 12, 46, 136)],
        }.Then(m => m with { NearArm = (-172, 190, -66, 256), Nod = 5, Looks = default, Face = Content, Seconds = .3f })
        .Then(m => m with
        {
            NearArm = (-180, 170, -128, 204), Nod = 0, Face = Chews, Seconds = .6f, Takes = true, Tells = true, IsAtMouth = false,
            InFront = [Crumbs("🥪", -30, 222)],
        }).Then(m => m with { Nod = -5, Seconds = .5f, Takes = false, Tells = false, InFront = [Crumbs("🥪", -40, 96)] }),
        [Pose.Drink] = new Moment((-190, 190, -122, 268), (150, 190, 108, 156))
        {
            Nod = -8, Face = Drinks, Seconds = .8f, Takes = true, IsAtMouth = true,
            InNearHand = [Drink("glass of orange juice", 28, 34, 176, turn: 48)],
        }.Then(m => m with
        {
            Nod = -15, Seconds = 1.3f,
            InNearHand = [Drink("glass of orange juice", 28, 40, 176, turn: 58)],
        }).Then(m => m with
        {
            NearArm = (-176, 170, -136, 176), Nod = 0, Face = Yummy, Seconds = .9f, Takes = false, IsAtMouth = false,
            InNearHand = [Drink("glass of orange juice", -14, 36, 176)],
        }),
        [Pose.Sweep] = new Moment((-170, 160, -104, 164), (120, 170, -56, 212))
        {
            Lean = 10, Looks = new(-4, 6), Seconds = .45f, Far = Front,
            InFront = [Pic("💨", -262, 50, 74, mirrored: true)],
            InNearHand = [Own("🧹", -54, -54, 250)],
        }.Then(m => m with
        {
            NearArm = (-150, 160, -64, 170), FarArm = (140, 180, -23, 238), Lean = -2,
            InFront = [],
            InNearHand = [Own("🧹", -26, -40, 250, turn: -14)],
        }),
        [Pose.Wash] = new Moment((-150, 190, -206, 226), (20, 160, -176, 214))
        {
            Lean = 8, Looks = new(-5, 6), Face = Happy, Seconds = .25f, Way = Stays, Far = Mid,
            Behind = [Form(steel, "M -316 -170 V -272 Q -316 -304 -284 -304 H -264 Q -244 -304 -244 -284", 17), Line(-244, 268, -244, 190, 12, "#7FC4FF")],
            InFront = basin,
        }.Then(m => m with { NearArm = (-150, 190, -186, 232), FarArm = (20, 160, -196, 210) }),
        [Pose.BrushTeeth] = new Moment((-180, 210, -92, 276), (150, 180, 92, 190))
        {
            Face = Happy, Seconds = .18f, Far = Front,
            BeforeFace = [Oval(-8, 266, 9, 8, Color.White), Oval(10, 260, 7, 6, Color.White), Oval(24, 268, 6, 5, Color.White)],
            InNearHand = [Pic("🪥", 44, 12, 130, mirrored: true)],
            InFarHand = [Pic("🥛", 6, 34, 90)],
        }.Then(m => m with { NearArm = (-186, 210, -114, 282) }),
        [Pose.Comb] = new Moment((-210, 300, -136, 440), (170, 190, 150, 270))
        {
            Looks = new(6, 0), Face = Happy, Seconds = .45f, Far = Front,
            InNearHand = [Box(-4, 12, 104, 20, 8, "#FF5D9E"), .. Enumerable.Range(0, 7).Select(i => Line(22 + i * 12, -8, 22 + i * 12, -30, 6, "#FF5D9E"))],
            InFarHand = [Pic("🪞", 10, 50, 120)],
        }.Then(m => m with { NearArm = (-210, 280, -150, 372) }),
        [Pose.SleepInBed] = new Moment((-70, 180, -30, 170), (70, 180, 30, 170), (-20, 80, -24, 23), (20, 80, 24, 23))
        {
            Turn = 88, Nod = -24, At = new(80, -34), Face = Asleep, Seconds = 1, Way = Stays, Near = Back, HasTail = false, HasShadow = false, IsShort = true,
            Behind = bed,
            InFront = [Pic("💤", -10, 380, 110), .. blanket],
        }.Then(m => m with { InFront = [Pic("💤", 14, 410, 134), .. blanket] }),
        [Pose.WakeUp] = new Moment((-190, 300, -150, 440), (190, 300, 150, 440))
        {
            Nod = 4, Face = Tired, Seconds = .9f,
            InFront = [Pic("☀️", 250, 480, 110)],
        }.Then(m => m with { NearArm = (-200, 260, -186, 370), FarArm = (200, 260, 186, 370), Nod = -6, Lift = -6 }),
        [Pose.Knock] = new Moment((-150, 220, -186, 300))
        {
            Lean = 6, Seconds = .2f, Way = Stays,
            Behind = [.. door.Select(p => p with { MayStandThere = true })],
            InFront = [Form(loud, "M -232 -340 L -256 -362 M -240 -306 L -270 -306 M -204 -352 L -208 -384", 7)],
        }.Then(m => m with { NearArm = (-170, 200, -140, 290), Lean = 0, InFront = [] }),
        [Pose.OpenADoor] = new((-140, 200, -180, 226))
        {
            Lean = -4, Face = Happy, Way = Stays,
            Behind =
            [
                Box(-400, 480, 190, 480, 8, "#FFE9A8"), Form(oak, "M -400 0 V -480 H -210 V 0", 14),
                Form(walnut, "M -210 -480 L -150 -520 V 30 L -210 0 Z"), Oval(-168, 230, 12, 14, sun),
            ],
        },

        // Outside.
        [Pose.Dig] = new Moment((-119, 185, -128, 146), (56, 177, -41, 210))
        {
            Lean = 16, Face = Effort, Seconds = .6f, Way = Stays, Far = Front,
            OverBody = [Spade(-176, 50, -52)],
            InFront = [Oval(-250, 6, 90, 26, earth, deepEarth)],
        }.Then(m => m with
        {
            NearArm = (-152, 185, -142, 171), FarArm = (88, 193, -42, 189), Lean = -2, Face = Feeling.None,
            Behind = [Oval(-250, 0, 90, 20, earth, deepEarth)],
            OverBody = [Spade(-236, 186, -2)],
            InFront = [Oval(-272, 214, 40, 26, earth, deepEarth)],
        }),
        [Pose.Plant] = new Moment((-82, 233, -159, 203), (-28, 162, -124, 157), (-100, 84, -96, 23), (50, 14, 120, 20))
        {
            Lift = -56, Lean = 26, Nod = -16, Face = Content, Seconds = .4f, Way = Stays, Far = Mid, IsShort = true,
            InFront = [Own("🌱", -176, 44, 120)],
        }.Then(m => m with { NearArm = (-82, 243, -149, 223), FarArm = (-28, 172, -114, 177), Lean = 22 }),
        [Pose.Water] = new Moment((-140, 200, -150, 226))
        {
            Face = Happy, Seconds = .5f,
            Behind = [Own("🌷", -290, 60, 130)],
            InFront = [Line(-262, 176, -270, 152, 7, "#58BFFF"), Line(-282, 160, -290, 136, 7, "#58BFFF"), Line(-252, 146, -258, 124, 7, "#58BFFF")],
            InNearHand = [Pic("watering-can #3D9BFF", -40, -24, 170, turn: -24, mirrored: true)],
        }.Then(m => m with
        {
            InFront = [Line(-268, 156, -276, 132, 7, "#58BFFF"), Line(-288, 140, -296, 116, 7, "#58BFFF"), Line(-256, 126, -262, 104, 7, "#58BFFF")],
        }),
        [Pose.Pick] = new Moment((-180, 300, -140, 440), (160, 180, 116, 170))
        {
            Looks = new(-5, -6), Face = Happy, Seconds = .6f, Way = Stays, Far = Front,
            Behind =
            [
                Pic("scenery/oak", -310, 375, 780), Pic("🍎", -210, 440, 92),
            ],
            InNearHand = [Pic("🍎", 0, 34, 96)],
            InFarHand = [Pic("🧺", 14, -44, 150)],
        }.Then(m => m with { NearArm = (-180, 270, -150, 390) }),
        [Pose.Fish] = new Moment((-130, 190, -130, 206), (30, 150, -70, 190))
        {
            Face = Happy, Seconds = .6f, Way = Stays, Far = Mid,
            InFront = [Own("🐟", -304, 130, 100, turn: 70), Sea(-404, 3, 30, -16)],
            InNearHand = [Line(50, -24, -150, 210, 11, oak), Form(Color.SoftInk, "M -150 -210 L -174 40", 4)],
        }.Then(m => m with
        {
            NearArm = (-130, 200, -126, 228), FarArm = (30, 160, -66, 212), Lean = -3,
            InFront = [Own("🐟", -304, 160, 100, turn: 50), Sea(-404, 3, 30, -16)],
        }),

        // On the way.
        [Pose.Row] = new Moment((-170, 180, -88, 196), (170, 180, 88, 196))
        {
            Lean = 6, At = new(0, 20), Face = Happy, Seconds = .6f, Way = Goes, Far = Front, HasTail = false, HasShadow = false, IsShort = true,
            InFront = Boat(236, 40),
        }.Then(m => m with { NearArm = (-160, 170, -78, 184), FarArm = (160, 170, 78, 184), Lean = -2, At = new(0, 16), InFront = Boat(212, 80) }),
        [Pose.RideABike] = new Moment((-130, 190, -140, 150), (40, 130, -100, 140), (-84, 84, -50, 0), (30, 70, 30, -36))
        {
            At = new(26, 96), Face = Happy, Seconds = .25f, Way = Goes, Far = Mid, Legs = Front, HasShadow = false,
            Behind = [Pic("🚲", 0, 154, 420)],
            InFront = [Line(250, 230, 300, 230, 7, wind), Line(240, 180, 310, 180, 7, wind)],
        }.Then(m => m with { NearLeg = (-60, 66, -30, -36), FarLeg = (-40, 100, -10, 0), At = new(26, 100) }),
        [Pose.RideAHorse] = new Moment((-120, 180, -110, 190), (160, 210, 150, 300), (-70, 80, -44, 10))
        {
            Size = .8f, At = new(34, 170), Face = Happy, Seconds = .25f, Way = Goes, Far = Front, Legs = Mid, HasShadow = false,
            Seat = [Pic("🐎", 0, 200, 470)],
            OverBody = [Form("#C0453A", "M -46 -320 Q -110 -300 -150 -300", 9)],
        }.Then(m => m with { At = new(34, 192), Lean = 6, Seat = [Pic("🐎", 0, 212, 470, turn: -5)] }),
        [Pose.Drive] = new Moment((-140, 190, -112, 226), (40, 140, -62, 190), (-20, 110, 0, 116), (20, 110, 0, 116))
        {
            At = new(34, 30), Face = Happy, Seconds = .25f, Way = Goes, Far = Mid, Legs = Front, HasTail = false, HasShadow = false,
            OverBody = [Form("#3B4A66", "M -104 -286 L -60 -190", 12)],
            InFront = [.. car, Line(250, 170, 300, 170, 7, wind), Line(244, 120, 310, 120, 7, wind)],
        }.Then(m => m with { At = new(34, 38), Lean = 3 }),
        [Pose.Ski] = new Moment((-150, 150, -150, 206), (150, 190, 168, 220), (-90, 90, -50, 26), (0, 84, 40, 26))
        {
            Lift = -16, Lean = 20, Turn = 8, At = new(0, 24), Face = Happy, Seconds = .4f, Way = Goes, HasShadow = false, IsShort = true,
            Behind =
            [
                Form("#E9F1FC", "M -300 -36 Q -300 -70 -262 -66 Q 0 -30 290 10 Q 300 34 260 34 H -270 Q -300 34 -300 4 Z"),
                Form("#C9304A", "M 214 -22 L -126 -70 Q -152 -76 -164 -102", 17),
            ],
            InFront = [Pic("❄️", -240, 330, 44), Pic("❄️", 230, 430, 40), Form("#F0415F", "M 176 6 L -176 -44 Q -204 -50 -216 -78", 18)],
            InNearHand = [Line(0, 30, 60, -190, 8, Color.SoftInk)],
            InFarHand = [Line(-10, 30, 40, -190, 8, Color.SoftInk)],
        }.Then(m => m with { Lift = -32, Lean = 26 }),
        [Pose.Skate] = new Moment((-160, 230, -196, 250), (160, 230, 196, 270), (-50, 90, -40, 44), (90, 110, 160, 100))
        {
            Lean = 16, Face = Happy, Seconds = .6f, Way = Goes,
            Behind = [Oval(0, 0, 250, 20, "#BFE6FF")],
            InFront =
            [
                Line(-92, 6, 12, 6, 9, steel), Line(-66, 6, -66, 24, 7, steel), Line(-14, 6, -14, 24, 7, steel),
                Line(108, 62, 212, 62, 9, steel), Line(134, 62, 134, 80, 7, steel), Line(186, 62, 186, 80, 7, steel),
            ],
        }.Then(m => m with { NearArm = (-160, 250, -190, 300), FarArm = (170, 220, 200, 220), Lean = 10 }),
        [Pose.Walk] = new Moment((-150, 190, -166, 176), (120, 180, 60, 172), (-74, 90, -96, 34), (52, 84, 78, 30))
        {
            Face = Happy, Seconds = .4f,
        }.Then(m => m with { NearArm = (-120, 180, -60, 172), FarArm = (150, 190, 166, 176), NearLeg = (4, 84, 40, 30), FarLeg = (-8, 92, -52, 38), Lift = -6 }),
        [Pose.Fly] = new Moment((-150, 300, -216, 344), (150, 300, 216, 344), (-30, 84, 6, 36), (50, 84, 86, 40))
        {
            Lean = 10, At = new(0, 110), Face = Happy, Seconds = .28f, Way = Goes,
        }.Then(m => m with { NearArm = (-160, 220, -222, 186), FarArm = (160, 220, 222, 186), At = new(0, 136) }),

        // Music, and whatever else ears, eyes and mouths do.
        [Pose.Sing] = new Moment((-150, 190, -40, 214), (170, 230, 190, 290))
        {
            Lean = 3, Nod = 5, Face = Sings, Seconds = .5f,
            InFront = [Pic("🎵", -170, 400, 80), Pic("🎶", 180, 450, 90)],
        }.Then(m => m with { FarArm = (170, 240, 180, 330), Lean = -3, Nod = -5, InFront = [Pic("🎵", -184, 430, 90), Pic("🎶", 196, 480, 100)] }),
        [Pose.Drum] = new Moment((-180, 190, -112, 262), (180, 190, 92, 206))
        {
            Face = Happy, Seconds = .2f, Far = Front,
            InFront = drum,
            InNearHand = [Line(-30, 20, 96, -74, 12, "#E8B77E")],
            InFarHand = [Line(30, 20, -60, -40, 12, "#E8B77E")],
        }.Then(m => m with
        {
            NearArm = (-180, 190, -92, 206), FarArm = (180, 190, 112, 262),
            InNearHand = [Line(-30, 20, 60, -40, 12, "#E8B77E")],
            InFarHand = [Line(30, 20, -96, -74, 12, "#E8B77E")],
        }),
        [Pose.PlayTheGuitar] = new Moment((-190, 180, -46, 172), (190, 200, 124, 262), (-60, 80, -60, 23))
        {
            Nod = -6, Face = Happy, Seconds = .25f, Far = Front,
            Chest = [Own("🎸", 24, 196, 280)],
        }.Then(m => m with { NearArm = (-190, 190, -34, 206), Nod = 4 }),
        [Pose.PlayTheViolin] = new Moment((-190, 170, -84, 204), (190, 200, 172, 272))
        {
            Nod = -10, Head = new(-8, 4), Face = Content, Seconds = .6f, Far = Front,
            Chest = [Pic("🎻", 92, 252, 190, turn: 18)],
            InNearHand = [Line(-24, -24, 190, 126, 7, earth), Line(-16, -28, 196, 118, 3, "#FFF3EA")],
        }.Then(m => m with { NearArm = (-190, 160, -122, 178), Lean = 4 }),
        [Pose.PlayThePiano] = new Moment((-170, 190, -92, 204), (170, 190, 70, 214))
        {
            Face = Content, Seconds = .3f, Way = Stays, Far = Front, IsShort = true,
            Behind = [Line(-176, 90, -176, 0, 24, "#3B2A43"), Line(176, 90, 176, 0, 24, "#3B2A43")],
            Chest = piano,
            InFront = [Pic("🎵", 190, 400, 70)],
        }.Then(m => m with { NearArm = (-170, 190, -76, 218), FarArm = (170, 190, 92, 202), Nod = 5, InFront = [Pic("🎵", 206, 430, 80)] }),
        [Pose.Phone] = new Moment((-190, 220, -126, 318))
        {
            Nod = 5, Face = Happy, Seconds = .7f, Speaks = true,
            InNearHand = [Own("📱", 4, 18, 96, turn: -10)],
        }.Then(m => m with { FarArm = (170, 200, 176, 270), Nod = 0 }),
        [Pose.TakeAPhoto] = new Moment((-190, 240, -92, 318), (190, 240, 56, 318))
        {
            Face = Happy, Seconds = .6f, Far = Front,
            BeforeFace = [Pic("📷", -18, 330, 156)],
            InFront = [Form(sun, "M -30 -450 V -484 M -86 -436 L -106 -464 M 26 -436 L 46 -464", 9)],
        }.Then(m => m with { Lift = -8, InFront = [] }),
        [Pose.Listen] = new Moment((-206, 236, -152, 306))
        {
            Lean = 8, Nod = 6, Looks = new(-6, 0), Seconds = .5f,
            InFront = [Form(loud, "M -214 -290 Q -236 -330 -214 -370 M -244 -272 Q -276 -330 -244 -388", 8)],
        }.Then(m => m with { Lean = 11, InFront = [Form(loud, "M -214 -290 Q -236 -330 -214 -370", 8)] }),
        [Pose.UseATelescope] = new Moment((-180, 250, -136, 352), (150, 180, 100, 150))
        {
            Nod = -6, Seconds = .7f,
            BeforeFace =
            [
                Line(-46, 350, -64, 355, 44, deepEarth), Line(-64, 355, -140, 377, 40, sun), Line(-130, 374, -220, 400, 56, oak),
                Line(-214, 398, -226, 402, 70, sun), Line(-230, 403, -232, 404, 58, "#BFE6FF"),
            ],
            InFront = [Pic("⭐", -340, 500, 74)],
        }.Then(m => m with { Lean = -3, InFront = [Pic("⭐", -340, 500, 92)] }),
        [Pose.PointUp] = new Moment((-184, 290, -132, 430), (150, 180, 100, 160))
        {
            Looks = new(-5, -6), Face = Surprised, Seconds = .45f,
            InNearHand = [Finger(-4, 46)],
        }.Then(m => m with { NearArm = (-184, 270, -136, 402) }),
        [Pose.Shout] = new Moment((-180, 220, -78, 282), (180, 220, 78, 282))
        {
            Face = Shouts, Seconds = .35f, Far = Front,
            InFront =
            [
                Line(-130, 350, -190, 380, 9, loud), Line(-136, 300, -206, 300, 9, loud), Line(130, 350, 190, 380, 9, loud),
                Line(136, 300, 206, 300, 9, loud),
            ],
        }.Then(m => m with
        {
            Lean = 4,
            InFront =
            [
                Line(-150, 360, -220, 395, 9, loud), Line(-156, 300, -240, 300, 9, loud), Line(150, 360, 220, 395, 9, loud),
                Line(156, 300, 240, 300, 9, loud),
            ],
        }),
        [Pose.Sneeze] = new Moment((-150, 180, -110, 210), (150, 190, 110, 200))
        {
            Lean = -12, Nod = 6, Face = Sneezes, Seconds = .7f, Speaks = true,
        }.Then(m => m with
        {
            NearArm = (-170, 190, -72, 262), FarArm = (170, 190, 60, 240), Lean = 20, Nod = 0, Speaks = false, Tells = true, Far = Front,
            InFront = [Pic("💨", -270, 250, 120, mirrored: true), Oval(-236, 310, 8, 8, "#8CCBFF"), Oval(-330, 200, 7, 7, "#8CCBFF")],
        }),
        [Pose.Cry] = new Moment((-190, 210, -86, 322), (190, 210, 86, 322)) { Nod = 4, Face = Cries, Seconds = .3f, Far = Front }
            .Then(m => m with { Lift = -7, Nod = 9 }),
        [Pose.Laugh] = new Moment((-170, 170, -50, 176), (170, 170, 56, 166)) { Lean = -10, Nod = 8, Face = Laughs, Seconds = .2f, Far = Front }
            .Then(m => m with { Lift = 5, Lean = -15, Nod = 3 }),

        // Two friends together. The taller one stoops.
        [Pose.Hug] = new Moment((-120, 180, -178, 196), (130, 170, 110, 150))
        {
            Lean = 8, Nod = -10, Head = new(10, 0), Face = Content, Seconds = .8f, Way = Stays, HasTail = false,
        }
            .Then(m => m with { Lean = 4 }),
        [Pose.HugBack] = new Moment((-120, 190, -150, 220)) { Lean = 4, Nod = -8, Head = new(8, 0), Face = Content, Seconds = .8f, Way = Stays }
            .Then(m => m with { Lean = 8 }),
        [Pose.ShakeHands] = new Moment((-110, 150, -160, 196)) { Face = Happy, Seconds = .25f, Way = Stays, Stoop = 30 }
            .Then(m => m with { NearArm = (-110, 140, -160, 170) }),
        [Pose.Whisper] = new Moment((-130, 200, -104, 290)) { Lean = 12, Looks = new(-5, 0), Seconds = .6f, Way = Stays, Speaks = true, Stoop = 60 }
            .Then(m => m with { Lean = 15 }),
        [Pose.HearASecret] = new Moment((-180, 230, -150, 160)) { Lean = 4, Looks = new(-6, 0), Face = Surprised, Seconds = .6f, Way = Stays, Stoop = 60 }
            .Then(m => m with { Nod = -4 }),
    };

    /// <summary>Who sits or lies with something in the hands has it before them.</summary>
    public static Moment Of(Pose pose, bool holds = false)
    {
        if (!deeds.TryGetValue(pose, out var deed)) return Gestures.Plain(pose);
        if (!holds || pose is not (Pose.Sit or Pose.Sleep)) return deed;
        var hold = Gestures.Plain(Pose.Hold);
        return deed with { NearArm = hold.NearArm, FarArm = hold.FarArm, Near = Around, Far = Around, Chest = hold.Chest };
    }

    public static bool IsBusy(Pose pose) => deeds.ContainsKey(pose);

    /// <summary>Who does what in a hug, a handshake or a whisper, and where, as it is painted: the first one stands behind.</summary>
    public static (string Who, Pose Pose, float X)[] Together(string who, Pose pose, string with)
    {
        var (answer, apart) = pose switch
        {
            Pose.Hug => (Pose.HugBack, 200),
            Pose.ShakeHands => (Pose.ShakeHands, 320),
            Pose.Whisper => (Pose.HearASecret, 280),
            _ => throw new ArgumentException($"nobody else is needed to {pose}"),
        };
        var (one, other) = (Role.Of(who).Size, Role.Of(with).Size);
        var half = apart * (one + other) / 4;
        // A small friend vanishes behind a big one's back.
        return pose == Pose.Hug && one > other ? [(who, answer, half), (with, pose, -half)] : [(with, answer, -half), (who, pose, half)];
    }

    public static bool TakesTwo(Pose pose) => pose is Pose.Hug or Pose.ShakeHands or Pose.Whisper;
}
