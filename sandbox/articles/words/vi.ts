/** The articles by their ids. */
export const vi: Record<string, string> = {
  'the-star': `<p>Trong bộ bài, Ngôi Sao đến ngay sau Tòa Tháp. Có điều gì đó đã đổ, bụi đã lắng, và lần đầu sau một thời gian bạn lại thấy bầu trời.</p>{{cards}}
<h3>Lá bài hứa điều gì</h3><p>Không phải phép cứu, cũng không phải sự nhanh chóng. Ngôi Sao là lá bài của <strong>sự hồi phục chậm rãi</strong>: giấc ngủ ngon đầu tiên, bữa ăn đầu tiên thấy có vị.</p>
<ul><li><b>Tình yêu:</b> cứ nói thẳng. Bạn không cần áo giáp nữa.</li><li><b>Công việc:</b> quay lại điều khiến bạn thích nó lúc đầu.</li><li><b>Ngược:</b> hy vọng vẫn còn, chỉ là bạn quá mệt. Hãy nghỉ trước đã.</li></ul>
<blockquote>Tối nay hãy tự hỏi: điều nhỏ nào đã tốt hơn một tháng trước?</blockquote>`,
  'moon-dreams': `<p>Mặt trăng là thứ duy nhất mà mọi người ta nhớ cũng đang nhìn thấy. Chẳng trách sách giải mộng xưa đọc nó là nhà, là mẹ, là đoàn tụ.</p>
<h3>Bạn mơ thấy trăng nào?</h3><ul><li><b>Trăng tròn:</b> việc đã chín. Đừng sửa thêm nữa.</li><li><b>Trăng lưỡi liềm:</b> một điều ước bạn chưa kể với ai.</li><li><b>Trăng sau mây:</b> bạn đang quyết định khi mới biết một nửa.</li><li><b>Trăng dưới nước:</b> có thể bạn yêu hình bóng hơn là con người.</li></ul>
<p>Trước khi tra nghĩa, hãy viết ra <em>cảm giác của bạn</em> lúc tỉnh dậy. Cảm giác là bức thư, mặt trăng chỉ là phong bì.</p>`,
  'sun-sign': `<p>Sư Tử mà nhút nhát? Xử Nữ mà bừa bộn? Cứ mười hai người lại có một người cùng cung Mặt Trời với bạn, nên nhà chiêm tinh luôn bắt đầu từ ba điều.</p>
<ol><li><b>Mặt Trời</b> là điều bạn đang lớn lên thành. Mỗi tháng nó đổi cung một lần.</li><li><b>Mặt Trăng</b> là điều khiến bạn thấy an toàn. Cứ hai ba ngày nó lại chuyển.</li><li><b>Cung Mọc</b> là cách bạn bước vào một căn phòng. Khoảng hai giờ nó đổi một lần, vì vậy giờ sinh rất quan trọng.</li></ol>
<p>Mở bản đồ sao của bạn và tìm cả ba. Chỗ chúng không đồng ý với nhau thường là điều thú vị nhất ở bạn.</p>`,
  'day-master': `<p>Lá số Bát Tự có tám chữ, và chỉ một chữ là bạn: chữ ở trên của trụ ngày. Bảy chữ còn lại là thời tiết quanh bạn.</p>
<ul><li><b>甲 乙, Mộc:</b> cây cao và dây leo.</li><li><b>丙 丁, Hỏa:</b> mặt trời và ngọn nến.</li><li><b>戊 己, Thổ:</b> ngọn núi và cánh đồng.</li><li><b>庚 辛, Kim:</b> chiếc rìu và viên ngọc.</li><li><b>壬 癸, Thủy:</b> dòng sông và cơn mưa.</li></ul>
<h3>“Thân nhược” không phải lời chê</h3><p>Nó chỉ nói rằng mùa sinh ít giúp cho hành của bạn. Người như vậy hợp đi cùng bạn tốt, còn người thân vượng thì cần một việc khó để làm.</p>`,
  'calm-bedroom': `<p>Phong thủy phòng ngủ rốt cuộc chỉ hỏi một câu: cơ thể bạn có thể thôi canh chừng không? Bạn không cần mua gì cả.</p>
<ol><li>Kê đầu giường vào <b>bức tường vững</b>.</li><li>Nằm sao cho <b>nhìn thấy cửa</b> mà không thẳng hàng với cửa.</li><li>Xoay gương đi, để ban đêm không có gì chuyển động trong đó.</li><li>Đưa công việc ra khỏi phòng, ít nhất là phủ khăn lên.</li></ol>
<blockquote>Nếu là phòng trọ nhỏ, chỉ cần làm điều cuối cùng. Đó là điều bạn sẽ cảm nhận được.</blockquote>`,
  'life-path': `<p>Cộng mọi chữ số trong ngày sinh, rồi cộng tiếp đến khi còn một số. Ngày 14 tháng 3 năm 1995 được 32, và 3 + 2 là <strong>5</strong>.</p>
<ol><li>mở đầu mọi việc</li><li>giữ hòa khí</li><li>kể chuyện</li><li>xây điều bền vững</li><li>cần một cánh cửa mở</li><li>chăm lo cho mọi người</li><li>hỏi vì sao</li><li>làm đến nơi đến chốn</li><li>cho đi</li></ol>
<hr><p>Năng khiếu nào cũng có lúc mệt. Khi số 6 kiệt sức, quan tâm hóa thành kiểm soát. Của bạn hóa thành gì?</p>`,
  'long-distance': `<p>Ngưu Lang và Chức Nữ gặp nhau mỗi năm một lần trên cầu Ô Thước. Điều giúp họ bền lòng là <strong>họ biết ngày gặp</strong>.</p>
<ul><li>Đừng chia tay khi chưa hẹn lần sau.</li><li>Kể cả những chuyện vụn vặt. Sự gần gũi làm từ bữa trưa và chuyến xe buýt trễ.</li><li>Đừng cãi nhau bằng tin nhắn. Hãy gọi, dù chỉ năm phút.</li><li>Sống trọn vẹn ở nơi bạn đang ở, để có chuyện mà kể.</li></ul>
<p>Không lá số nào nói được khoảng cách ấy có đáng không. Câu “Hai năm nữa mình muốn sống ở đâu?” thì nói được.</p>`,
  'changing-jobs': `<p>Sao Thổ mất khoảng hai mươi chín năm để trở lại nơi nó đứng khi bạn chào đời. Nhà chiêm tinh gọi đó là một lần kiểm tra: điều bạn chọn năm hai mươi tuổi có chịu được sức nặng không.</p>
<h3>Ba câu hỏi trước khi nghỉ việc</h3><ol><li>Mình chán công việc, hay chỉ đang mệt?</li><li>Mình có muốn cuộc sống của người đi trước mình mười năm không?</li><li>Mình có thể thử việc mới vào vài ngày thứ Bảy trước không?</li></ol>
<blockquote>Sao Thổ không phản đối việc ra đi. Nó chỉ không thích ra đi mà không có kế hoạch.</blockquote>`,
};
